import { useNoticesOnTop } from '@core/notices/useNoticesAbove';
import { Banner } from '@tessel/banner';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '../useTexts';
import { NOTIFICATION_AUTO_DISMISS_MS } from '../vocabulary/constants';
import { notificationBannerAtom } from './reportAtoms';

/** Says how something ended, and goes by itself. */
export function KelpioNotificationBanner() {
  return useAtomValue(notificationBannerAtom).visible && <ShownBanner />;
}

function ShownBanner() {
  const margin = useTessel().spacing('x4');
  const bottom = useSafeAreaInsets().bottom + margin;
  const t = useTexts();
  const [{ message, variant }, notify] = useAtom(notificationBannerAtom);

  useEffect(() => {
    const timer = setTimeout(
      () => notify({ visible: false, message, variant }),
      NOTIFICATION_AUTO_DISMISS_MS,
    );
    return () => clearTimeout(timer);
  }, [message, variant, notify]);

  return (
    <View
      {...useNoticesOnTop(bottom)}
      style={[styles.place, { left: margin, right: margin, bottom }]}
    >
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
