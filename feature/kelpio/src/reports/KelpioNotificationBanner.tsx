import { Banner } from '@tessel/banner';
import { useTessel } from '@tessel/theme';
import { useAtom } from 'jotai';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '../useTexts';
import { NOTIFICATION_AUTO_DISMISS_MS } from '../vocabulary/constants';
import { notificationBannerAtom } from './reportAtoms';

/** Says how something ended, and goes by itself. */
export function KelpioNotificationBanner() {
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  const t = useTexts();
  const [{ visible, message, variant }, notify] = useAtom(notificationBannerAtom);

  useEffect(() => {
    if (!visible) return;
    const timer = setTimeout(
      () => notify({ visible: false, message, variant }),
      NOTIFICATION_AUTO_DISMISS_MS,
    );
    return () => clearTimeout(timer);
  }, [visible, message, variant, notify]);

  if (!visible) return null;
  const margin = spacing('x4');
  return (
    <View style={[styles.place, { left: margin, right: margin, bottom: bottom + margin }]}>
      <Banner
        testID="test-kelpio-notification-banner"
        variant={variant}
        title={t(`notification.${variant}.title`)}
        body={message}
        primaryAction={{
          label: t('notification.dismiss'),
          onPress: () => notify({ visible: false, message, variant }),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', pointerEvents: 'box-none' } });
