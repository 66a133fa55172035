import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { LINK_EVENT } from './linkEvents';

/** A screen that covers others says how it closes; one that others cover has nothing to do. */
type Props =
  { onReceived: () => void; route?: undefined } | { route: object; onReceived?: undefined };

/** Makes room for the target of a link that arrives while the screen is shown. */
export function DeepLinkHandler({ onReceived }: Props) {
  const navigation = useNavigation();
  const close = useEffectEvent(() => {
    if (navigation.isFocused()) onReceived?.();
  });
  useEffect(() => {
    const subscription = DeviceEventEmitter.addListener(LINK_EVENT, () => close());
    return () => subscription.remove();
  }, []);
  return null;
}
