import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { MAIN_MODALS, PROMOTE_MARKETING_MESSAGE } from '@vd/base/navigation/routes';
import { themedStyles } from '@vd/base/theme/themedStyles';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';

/** Leads to what promoted listings are; disabled, it says that this listing cannot be one. */
export function ActionBanner({ disabled = false }: { disabled?: boolean }) {
  const styles = useStyles();
  const { formatMessage } = useLocalize();
  return (
    <Touchable
      id="promoted-listing-campaign-action-banner"
      accessibilityRole="button"
      disabled={disabled}
      onPress={() => NavigationService.navigate(MAIN_MODALS, { screen: PROMOTE_MARKETING_MESSAGE })}
      style={[styles.banner, disabled && styles.disabled]}
    >
      <IconDeskora name={IconDeskora.icons.PromoteListing} style={styles.icon} />
      <Text type={Text.types.BodyRegular2} style={styles.caption}>
        {formatMessage({ id: `promote_listing.action.banner.description.${disabled ? 2 : 1}` })}
      </Text>
    </Touchable>
  );
}

const useStyles = themedStyles(({ card, row, colors, icon }) => ({
  banner: { ...card, ...row, gap: 12, backgroundColor: colors.infoMuted },
  disabled: { backgroundColor: colors.backgroundMuted },
  icon: icon(24, colors.primary),
  caption: { flexShrink: 1 },
}));
