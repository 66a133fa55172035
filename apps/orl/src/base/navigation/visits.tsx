import { lazyScreen } from '@core/navigation';
import { useIsFocused, useNavigationState, useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';

/** What is heavy, as web pages, or out of date when the agent comes back: each visit opens it anew. */
export function openedAnew<Props extends object>(find: () => Promise<ComponentType<Props>>) {
  const Screen = lazyScreen(find);
  return (props: Partial<Props>) => (useIsFocused() ? <Screen {...props} /> : null);
}

/** As `openedAnew`, but what the agent opens over the menu's page leads back to the same visit. */
export function keptForVisit<Props extends object>(find: () => Promise<ComponentType<Props>>) {
  const Screen = lazyScreen(find);
  return (props: Partial<Props>) => {
    const { key } = useRoute();
    const isOpen = useNavigationState(({ routes, index }) => routes[index]?.key === key);
    return isOpen ? <Screen {...props} /> : null;
  };
}
