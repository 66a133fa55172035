import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

interface CircleIconProps {
  color: string;
  width?: number;
  height?: number;
}

export function CircleIcon({ color, width, height }: CircleIconProps) {
  const { borderRadius, spacing } = useTessel();
  const dotLength = (length?: number) => (length === undefined ? spacing('x2') : length / 2);
  return (
    <View
      style={[styles.centred, { width: width ?? spacing('x4'), height: height ?? spacing('x4') }]}
    >
      <View
        style={{
          width: dotLength(width),
          height: dotLength(height),
          borderRadius: borderRadius('full'),
          backgroundColor: color,
        }}
      />
    </View>
  );
}

interface OutlineBoxIconProps {
  color: string;
  bgColor: string;
  /** Two or more frame the box in place of its colour. */
  gradientColors?: readonly string[];
}

export function OutlineBoxIcon({ color, bgColor, gradientColors = [] }: OutlineBoxIconProps) {
  const id = useId();
  const last = gradientColors.length - 1;
  if (last < 1) {
    return (
      <View
        style={[styles.box, { borderWidth: 1, borderColor: color, backgroundColor: bgColor }]}
      />
    );
  }
  return (
    <View style={[styles.box, styles.clipped]}>
      <Svg width={BOX} height={BOX}>
        <Defs>
          <LinearGradient id={id} x1={0} y1={0} x2={BOX} y2={BOX} gradientUnits="userSpaceOnUse">
            {gradientColors.map((stop, index) => (
              <Stop key={stop} offset={index / last} stopColor={stop} />
            ))}
          </LinearGradient>
        </Defs>
        <Rect width={BOX} height={BOX} fill={`url(#${id})`} />
      </Svg>
      <View style={[styles.inner, { backgroundColor: bgColor }]} />
    </View>
  );
}

export const SolidLineIcon = ({ color }: { color: string }) => (
  <View style={[styles.line, { backgroundColor: color }]} />
);

interface LegendEntry extends OutlineBoxIconProps {
  icon: string;
}

export function renderLegendIcon({ icon, color, bgColor, gradientColors }: LegendEntry) {
  switch (icon) {
    case 'outline-box':
      return <OutlineBoxIcon color={color} bgColor={bgColor} gradientColors={gradientColors} />;
    case 'solid-line':
      return <SolidLineIcon color={color} />;
    case 'circle':
      return <CircleIcon color={color} />;
    default:
      return null;
  }
}

export const LegendAndLabel = ({ legend, label }: { legend: ReactNode; label: string }) => (
  <View
    testID={`graph-legend-${label.replace(/\s+/g, '-').toLowerCase()}`}
    style={[styles.entry, { gap: useTessel().spacing('x1') }]}
  >
    {legend}
    <Text typography="caption/xs" color="text/active/secondary">
      {label}
    </Text>
  </View>
);

const BOX = 12;

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  box: { width: BOX, height: BOX, borderRadius: 4 },
  clipped: { overflow: 'hidden' },
  inner: { position: 'absolute', top: 1.5, right: 1.5, bottom: 1.5, left: 1.5, borderRadius: 2.5 },
  line: { width: 16, height: 4, borderRadius: 8 },
  entry: { flexDirection: 'row', alignItems: 'center' },
});
