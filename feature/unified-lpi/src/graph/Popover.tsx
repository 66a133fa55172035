import { formatISODateForCurrentLocale, useTranslate } from '@core/i18n';
import { formatNumber } from '@core/i18n/format';
import { Icon } from '@tessel/icon';
import { ArrowRightOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { oncePerTheme, Palette, useTessel } from '@tessel/theme';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { CURRENCY_PREFIX, GraphLegends } from '../constants';
import { lpiDateFormatType, lpiYearFormatType, normalizeDateKey } from '../dates';
import { useIsLpiRealtimeEnabled, useUnifiedLPIConfig, useUnifiedLPIUIState } from '../state';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { graphMarks, LINE_COLOR } from './graphMarks';
import { CircleIcon, SolidLineIcon } from './legendIcons';
import { metricLabelKeys } from './metricLabelKeys';

const MIN_WIDTH = 260;

const stylesOf = oncePerTheme(({ color, spacing }) =>
  StyleSheet.create({
    card: {
      position: 'absolute',
      zIndex: 2,
      minWidth: MIN_WIDTH,
      padding: spacing('x3'),
      gap: spacing('x2'),
      borderWidth: 1,
      borderRadius: spacing('x4'),
      borderColor: color('border/active/secondary'),
      backgroundColor: color('fill/neutral/secondary'),
      pointerEvents: 'none',
    },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing('x2'),
    },
    countRow: { alignItems: 'baseline' },
    group: { flexDirection: 'row', alignItems: 'center', gap: spacing('x1') },
    shrinking: { flexShrink: 1 },
    count: { textAlign: 'right' },
  }),
);

const priceText = (amount: number | null) => `${CURRENCY_PREFIX}${formatNumber(amount ?? 0)}`;

interface Props {
  // Of the day under the finger, on the UI thread.
  x: SharedValue<number>;
  date: SharedValue<string>;
  count: SharedValue<number>;
}

/** Floats over the graph and tells of the day under the finger, which it follows on the UI thread. */
export function Popover({ x, date, count }: Props) {
  const styles = stylesOf(useTessel());
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const { locale } = useUnifiedLPIConfig();
  const { selectedCard, priceChangesByDate } = useUnifiedLPIUIState();
  const { badges, updateBadges } = useBadges();
  const [day, setDay] = useState('');
  const [countText, setCountText] = useState('');
  const screenWidth = useWindowDimensions().width;
  const containerWidth = useSharedValue(MIN_WIDTH);

  const place = useAnimatedStyle(() => {
    const shift = scaleValue(x.value, 0, screenWidth, -10, -containerWidth.value);
    return { top: -10, left: Math.min(x.value + shift, screenWidth - containerWidth.value) };
  });

  const showDay = (shownDay: string) => {
    setDay(shownDay);
    updateBadges(shownDay);
  };
  const showCount = (shownCount: number) => setCountText(formatNumber(shownCount));
  useAnimatedReaction(
    () => date.value,
    (next, last) => {
      if (next && next !== last) scheduleOnRN(showDay, next);
    },
  );
  useAnimatedReaction(
    () => count.value,
    (next, last) => {
      if (next !== last) scheduleOnRN(showCount, next);
    },
  );

  const priceChange = Object.values(priceChangesByDate).find(
    (change) => change && normalizeDateKey(change.date) === normalizeDateKey(day),
  );

  return (
    <Animated.View
      onLayout={({ nativeEvent }) => {
        containerWidth.value = nativeEvent.layout.width;
      }}
      style={[styles.card, place]}
    >
      <View style={styles.row}>
        <Text typography="caption/xs" color="text/inactive/secondary" style={styles.shrinking}>
          {day &&
            formatISODateForCurrentLocale(day, `${lpiDateFormatType} ${lpiYearFormatType}`, locale)}
        </Text>
        <View style={styles.group}>
          {badges.map((badge) => (
            <CircleIcon key={badge} color={colorOf(badge)} />
          ))}
        </View>
      </View>
      <View style={[styles.row, styles.countRow]}>
        <View style={styles.group}>
          <SolidLineIcon color={LINE_COLOR} />
          <Text typography="body/xs" color="text/active/secondary">
            {t(metricLabelKeys[selectedCard])}
          </Text>
        </View>
        <Text typography="label/m" style={styles.count}>
          {countText}
        </Text>
      </View>
      {priceChange && (
        <View style={styles.row}>
          <Text typography="body/xs" color="text/active/secondary">
            {t('popover.price')}
          </Text>
          <View style={styles.group}>
            <Text typography="label/s" color="text/active/secondary">
              {priceText(priceChange.oldPrice)}
            </Text>
            <Icon icon={ArrowRightOutline} width={16} height={16} />
            <Text typography="label/s">{priceText(priceChange.newPrice)}</Text>
          </View>
        </View>
      )}
    </Animated.View>
  );
}

const marks: Partial<Record<string, { color: string }>> = graphMarks;
const colorOf = (badge: string) => marks[badge]?.color ?? Palette.gray[40];

/** The names of what happened on a day. The list stays the same one while they do. */
function useBadges() {
  const { lpiData, chartData, priceUpdateDates } = useUnifiedLPIUIState();
  const isRealtime = useIsLpiRealtimeEnabled();
  const [badges, setBadges] = useState<readonly string[]>([]);

  // The newest numbers do not say which ad products ran; the points of the graph do.
  const days: readonly { date: string }[] = isRealtime
    ? chartData.lineChartData.map(({ x, ...point }) => ({ ...point, date: x }))
    : (lpiData?.trendData ?? []);

  function updateBadges(date: string) {
    const key = normalizeDateKey(date);
    const day = days.find((one) => normalizeDateKey(one.date) === key) ?? {};
    const flags = Object.entries(day).flatMap(([name, value]) => (value === true ? name : []));
    const isPriceChanged = priceUpdateDates.some((one) => normalizeDateKey(one) === key);
    const next = isPriceChanged ? [...flags, GraphLegends.PriceChanged] : flags;
    setBadges((held) => (held.join() === next.join() ? held : next));
  }

  return { badges, updateBadges };
}

/** Carries a value from one range over to another, three quarters of the new minimum further. */
function scaleValue(value: number, min: number, max: number, newMin: number, newMax: number) {
  'worklet';
  return ((value - min) * (newMax - newMin)) / (max - min) + 1.75 * newMin;
}
