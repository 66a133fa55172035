import { formatISODateForCurrentLocale, useTranslate } from '@core/i18n';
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
import { CURRENCY_PREFIX } from '../constants';
import { lpiDateFormatType, lpiYearFormatType, normalizeDateKey } from '../dates';
import { useUnifiedLPIConfig, useUnifiedLPIUIState } from '../state';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { graphMarks, LINE_COLOR } from './graphMarks';
import { CircleIcon, SolidLineIcon } from './legendIcons';
import { metricLabelKeys } from './metricLabelKeys';
import { scaleValue } from './scaleValue';
import { useBadges } from './useBadges';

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

const priceText = (amount: number | null) => `${CURRENCY_PREFIX}${(amount ?? 0).toLocaleString()}`;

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
  useAnimatedReaction(
    () => date.value,
    (next, last) => {
      if (next && next !== last) scheduleOnRN(showDay, next);
    },
  );
  useAnimatedReaction(
    () => count.value,
    (next, last) => {
      if (next !== last) scheduleOnRN(setCountText, next.toLocaleString());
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
