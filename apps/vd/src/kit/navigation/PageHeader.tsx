import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { Header } from '@tessel/header';
import { BackButton } from '@vd/kit/headers/BackButton';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The header of every stack of the shell, which looks the same on all phones. */
export function PageHeader({ options }: NativeStackHeaderProps) {
  const { top } = useSafeAreaInsets();
  const { title = '', headerTitle = title, headerLeft, headerRight, headerStyle } = options;
  const look = { canGoBack: true, tintColor: undefined };
  return (
    <Header
      top={top}
      borderBottomWidth={options.headerTransparent ? 0 : 1}
      start={headerLeft ? headerLeft(look) : <BackButton id="back-button" />}
      title={typeof headerTitle === 'function' ? headerTitle({ children: title }) : headerTitle}
      style={headerStyle}
    >
      {headerRight?.(look)}
    </Header>
  );
}
