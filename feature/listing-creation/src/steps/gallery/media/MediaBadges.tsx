import { useTranslate } from '@core/i18n';
import { BadgeSmall } from '@tessel/badge';
import { Icon } from '@tessel/icon';
import { ErrorWarningAlertFill } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';

export function CoverBadge() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  return (
    <BadgeSmall color="green" testID="test-cover-badge">
      <BadgeSmall.Text>{t('module_gallery_common_cover_media')}</BadgeSmall.Text>
    </BadgeSmall>
  );
}

/** Lies over a medium that buyers cannot see, with the reason. */
export function SuspensionOverlay({ reason }: { reason?: string | null }) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  return (
    <View style={[styles.overlay, { padding: spacing('x2'), gap: spacing('x1') }]}>
      <Icon icon={ErrorWarningAlertFill} color="icon/error/primary" />
      {reason ? (
        <Text
          typography="body/xs"
          color="text/static/primary"
          numberOfLines={1}
          ellipsizeMode="tail"
          style={styles.reason}
        >
          {t(reason)}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    pointerEvents: 'none',
  },
  reason: { textAlign: 'center' },
});
