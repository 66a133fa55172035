import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Line } from 'react-native-svg';

interface PressedDayProps {
  x: number;
  y: number;
  /** Of the graph. */
  width: number;
  containerHeight: number;
  color: string;
  title: string;
  lines: readonly string[];
}

const radius = 3;

/** Points to the day under the finger, and tells of it. */
export function PressedDay({ x, y, width, containerHeight, color, title, lines }: PressedDayProps) {
  const { color: colorOf, spacing } = useTessel();
  const [popoverWidth, setPopoverWidth] = useState(0);
  return (
    <View style={styles.overlay}>
      <Svg width={width} height={containerHeight}>
        <Circle
          cx={x}
          cy={y}
          r={radius}
          fill={colorOf('surface')}
          stroke={color}
          strokeWidth={1.5 * radius}
        />
        <Line
          x1={x}
          x2={x}
          y1={0}
          y2={0.9 * containerHeight}
          stroke={color}
          strokeDasharray={[5, 5]}
          strokeDashoffset={-1}
        />
      </Svg>
      <Surface
        onLayout={({ nativeEvent }) => setPopoverWidth(nativeEvent.layout.width)}
        backgroundColor="fill/active/tertiary"
        borderRadius="small"
        style={[
          styles.popover,
          // It moves to the other side of the line on its way to the edge.
          { left: x - 10 - (x / width) * (popoverWidth - 10), padding: spacing('x2') },
        ]}
      >
        <Text typography="caption/s" color="text/active/tertiary">
          {title}
        </Text>
        {lines.map((line) => (
          <Text key={line} typography="caption/xs" color="text/active/tertiary">
            {line}
          </Text>
        ))}
      </Surface>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  popover: { position: 'absolute', top: -10 },
});
