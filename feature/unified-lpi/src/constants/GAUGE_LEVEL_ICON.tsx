import type { TesselIcon } from '@tessel/icons';
import { type ColorToken, useTessel } from '@tessel/theme';
import Svg, { Circle, Path } from 'react-native-svg';
import { ListingInsightsGaugeLevel } from './enums';

export const LISTING_INSIGHTS_GAUGE_ICON_WIDTH = 96;
export const LISTING_INSIGHTS_GAUGE_ICON_HEIGHT = 56;

/** On the half circle, from 0 at its left end to 180 at its right. */
function pointAt(angle: number, radius: number) {
  const turn = (angle * Math.PI) / 180;
  return `${48 - radius * Math.cos(turn)} ${48 - radius * Math.sin(turn)}`;
}

/** The sections of the half circle, each with the angle at which it begins. */
const sections = [0, 64, 128];
const length = 52;

/** A dial of three sections, whose needle points at one of them. */
const gauge =
  (level: number, colorToken: ColorToken): TesselIcon =>
  ({ width, height, testID }) => {
    const { color } = useTessel();
    const needle = color('icon/active/primary');
    return (
      <Svg width={width} height={height} viewBox="0 0 96 56" testID={testID}>
        {sections.map((start, index) => (
          <Path
            key={start}
            d={`M${pointAt(start, 40)} A40 40 0 0 1 ${pointAt(start + length, 40)}`}
            fill="none"
            stroke={color(index === level ? colorToken : 'fill/neutral/tertiary')}
            strokeWidth={10}
          />
        ))}
        <Path
          d={`M48 48 L${pointAt((sections[level] ?? 0) + length / 2, 28)}`}
          stroke={needle}
          strokeWidth={3}
          strokeLinecap="round"
        />
        <Circle cx={48} cy={48} r={4.5} fill={needle} />
      </Svg>
    );
  };

export const GAUGE_LEVEL_ICON: Record<ListingInsightsGaugeLevel, TesselIcon> = {
  [ListingInsightsGaugeLevel.Poor]: gauge(0, 'fill/error/primary'),
  [ListingInsightsGaugeLevel.Average]: gauge(1, 'fill/warning/primary'),
  [ListingInsightsGaugeLevel.Good]: gauge(2, 'fill/success/primary'),
};
