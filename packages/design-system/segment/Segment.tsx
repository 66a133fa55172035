import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { type SegmentItem, SegmentItemComponent } from './SegmentItemComponent';
import { usePill } from './usePill';

export type SegmentProps = ViewProps & {
  items?: SegmentItem[];
  activeKey?: SegmentItem['eventKey'];
  /** Called with the key of the pressed item, as text. */
  onSelect?: (eventKey: string) => void;
  /** Stands above the track. */
  label?: string;
};

const segmentStyles = oncePerTheme((tessel) => {
  const { borderRadius, color, spacing } = tessel;
  return StyleSheet.create({
    label: { marginBottom: spacing('x2') },
    track: {
      flexDirection: 'row',
      alignItems: 'center',
      height: 44,
      padding: spacing('x1'),
      gap: spacing('x1'),
      backgroundColor: color('fill/neutral/primary'),
      borderRadius: borderRadius(tessel.segmentContainerBorderRadius()),
    },
    pill: {
      position: 'absolute',
      left: 0,
      height: 36,
      zIndex: 0,
      backgroundColor: color('fill/active/tertiary'),
      borderRadius: borderRadius(tessel.segmentIndicatorBorderRadius()),
    },
    // The label of a disabled item is too dark for the usual one.
    pale: { backgroundColor: color('fill/inactive/tertiary') },
  });
});

/** A choice between a few views of the same thing. */
export function Segment({
  items = [],
  activeKey,
  onSelect,
  label,
  testID = 'tessel-segment',
  ...view
}: SegmentProps) {
  const styles = segmentStyles(useTessel());
  const [selectedKey, setSelectedKey] = useState(activeKey);
  const [givenKey, setGivenKey] = useState(activeKey);
  if (givenKey !== activeKey) {
    setGivenKey(activeKey);
    setSelectedKey(activeKey);
  }
  const position = items.findIndex(({ eventKey }) => eventKey === selectedKey);
  const pill = usePill(position, items.length, activeKey === undefined);

  const select = (eventKey: SegmentItem['eventKey']) => {
    setSelectedKey(eventKey);
    onSelect?.(String(eventKey));
  };

  return (
    <View {...view} testID={testID}>
      {label ? (
        <Text typography="label/s" color="text/active/secondary" style={styles.label}>
          {label}
        </Text>
      ) : null}
      <View
        accessibilityRole="tablist"
        aria-label={label}
        onLayout={pill.followTrack}
        style={styles.track}
      >
        <Animated.View
          testID="segment-pill"
          style={[styles.pill, items[position]?.disabled && styles.pale, pill.style]}
        />
        {items.map((item) => (
          <SegmentItemComponent
            key={item.eventKey}
            item={item}
            isActive={item.eventKey === selectedKey}
            onPress={select}
          />
        ))}
      </View>
    </View>
  );
}
