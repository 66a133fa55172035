import { useFeatureToggle } from '@orl/base/FeatureToggleContext';
import { DateFormatter } from '@orl/base/helpers/DateFormatter';
import { EarlyUpgradeHelper } from '@orl/base/helpers/EarlyUpgradeHelper';
import { NumberFormatter } from '@orl/base/helpers/NumberFormatter';
import type { TextKey } from '@orl/base/texts/t';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import type { Balance } from '@orl/domain/contract/Inventory';
import type { IconName } from '@orl/kit/icon/glyphs';
import { Icon } from '@orl/kit/icon/Icon';
import { Text } from '@orl/kit/Text';
import { Tooltip } from '@orl/kit/Tooltip';
import { StyleSheet, View } from 'react-native';

/** A figure with what it counts. */
export interface Tile {
  iconName?: IconName;
  /** A tile without one is left out. */
  label?: TextKey;
  value: number | string;
  /** Stands behind the figure. */
  valueDecorator?: string;
  /** The last of a line. */
  noBorder?: boolean;
  /** A line of its own. */
  fullWidth?: boolean;
  /** Shows the hint. */
  rightIcon?: IconName;
  iconHint?: string;
  /** The packages that the figure sums up. */
  subscribedPackagesData?: Balance[];
}

interface Props {
  items: Tile[];
  /** Some of the ad credits are set aside. */
  pendingAdCredits?: boolean;
  hasMultipleSubscribedPackages?: boolean;
}

export function Items({ items, pendingAdCredits, hasMultipleSubscribedPackages }: Props) {
  const figureOf = ({ label, value }: Tile) =>
    pendingAdCredits && label === 'dashboard_balance_adcredit'
      ? `${value}*`
      : NumberFormatter.numberWithCommas(value, true, true);

  return (
    <View style={styles.grid}>
      {items.map((tile) => {
        const { iconName, label, valueDecorator, noBorder, fullWidth, rightIcon, iconHint } = tile;
        if (!label) return null;
        return (
          <View
            key={label}
            style={[styles.tile, noBorder && styles.last, fullWidth && styles.fullWidth]}
          >
            {iconName && <Icon iconName={iconName} style={styles.icon} />}
            <View style={styles.column}>
              <View style={styles.line}>
                <Text style={styles.label}>{t(label)}</Text>
                {rightIcon && (
                  <Tooltip tip={iconHint ?? ''} style={styles.hint}>
                    <Icon iconName={rightIcon} style={styles.hintIcon} />
                  </Tooltip>
                )}
              </View>
              <View style={styles.line}>
                <Text style={styles.figure}>{figureOf(tile)}</Text>
                {!!valueDecorator && (
                  <Text style={[styles.label, styles.decorator]}>{valueDecorator}</Text>
                )}
              </View>
            </View>
            {hasMultipleSubscribedPackages && (
              <MultiplePackageDetails subscribedPackagesData={tile.subscribedPackagesData} />
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: 16 },
  tile: {
    flexDirection: 'row',
    flexWrap: 'wrap', // the packages have all its width
    width: '50%',
    paddingVertical: 4,
    marginVertical: 8,
    borderRightWidth: 1,
    borderColor: Tones.line,
  },
  last: { borderRightWidth: 0, paddingLeft: 16 },
  // As long as the lines above and below the grid, which reaches a little further.
  fullWidth: {
    width: 'auto',
    flexBasis: '95%',
    flexGrow: 1,
    marginRight: 8,
    borderTopWidth: 1,
    paddingLeft: 0,
  },
  icon: { fontSize: 32, color: Tones.ink2 },
  column: { flex: 1, marginLeft: 4 },
  line: { flexDirection: 'row', alignItems: 'center' },
  label: { ...Fonts.weight500_16, color: Tones.ink, lineHeight: 30, flexShrink: 1 },
  hint: { marginLeft: 4 },
  hintIcon: { fontSize: 16, color: Tones.ink2 },
  figure: { ...Fonts.weight700_24, color: Tones.ink },
  decorator: { marginLeft: 6 },
});

/** What each package adds to a figure. */
const MultiplePackageDetails = ({
  subscribedPackagesData = [],
}: {
  subscribedPackagesData?: Balance[];
}) => (
  <View style={multiplePackageDetailsStyles.column}>
    {subscribedPackagesData.map((packageData, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two packages may end on the same day
      <PackageDetails key={`package-details-${index}`} packageData={packageData} />
    ))}
  </View>
);

const multiplePackageDetailsStyles = StyleSheet.create({ column: { width: '100%', marginTop: 4 } });

/** The credits of one package, marked when they end soon. */
function PackageDetails({ packageData = {} }: { packageData?: Balance }) {
  const { repricingActivation } = useFeatureToggle().featureFlag ?? {};
  const { expiryDate, total } = packageData;
  if (!expiryDate) return null;

  const isMarked =
    !repricingActivation && EarlyUpgradeHelper.getIsPackageExpiryInThreeWeeks(expiryDate);
  const color = { color: isMarked ? Colors.visibility3rd : Tones.ink };
  return (
    <View style={packageDetailsStyles.line}>
      <Text style={[Fonts.weight300_12, color]}>
        {t('dashboard_early_upgrade_expiry', { date: DateFormatter.formatDate(expiryDate) })}
      </Text>
      <Text style={[Fonts.weight500_12, color]}>{total ?? 0}</Text>
    </View>
  );
}

const packageDetailsStyles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, marginTop: 4 },
});
