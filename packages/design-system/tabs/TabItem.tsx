/*
 * Renders a tab as a label over a rounded pill that marks the selection. useTab gives the
 * selection, press props and fill; useIndicator animates the pill's container, and the Surface
 * inside stretches with it.
 */
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { type ColorToken, oncePerTheme, useTessel } from '@tessel/theme';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { truncate } from './truncate';
import { useIndicator } from './useIndicator';
import { useTab } from './useTab';

/** The bar's inner padding, where the first tab starts. */
export const ROW_START = 4;

export type TabItemProps = ViewProps & {
  id: string;
  label: string;
  disabled?: boolean;
  /** The least width of the tab. */
  fixWidth?: number;
};

/**
 * The pill is drawn after the label, so the label needs its zIndex to stay readable on top.
 */
const tabStyles = oncePerTheme(({ borderRadius, color, spacing }) =>
  StyleSheet.create({
    tab: { borderRadius: borderRadius('full') },
    content: {
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: spacing('x3'),
      paddingHorizontal: spacing('x4'),
      borderColor: color('border/active/secondary'),
    },
    label: { textAlign: 'center', zIndex: 1 },
    pill: { position: 'absolute', top: 0, bottom: 0, left: 0 },
    fill: { flex: 1 },
  }),
);

/**
 * A selected tab that is disabled gets the disabled colour, which pairs with the inactive pill
 * below.
 */
function labelColor(disabled: boolean, isSelected: boolean): ColorToken {
  if (disabled) return 'text/inactive/tertiary';
  return isSelected ? 'text/active/tertiary' : 'text/inactive/primary';
}

export function TabItem({
  id,
  label,
  disabled = false,
  fixWidth,
  testID,
  style,
  ...content
}: TabItemProps) {
  const { isSelected, pressable, fill } = useTab(id, disabled);
  // Tab passes x 0 and no width; here the row starts 4 points in, and the pill has a width of its
  // own to animate.
  const indicator = useIndicator(id, { x: ROW_START, width: fixWidth ?? 0 });
  const styles = tabStyles(useTessel());

  // minWidth lets a long label widen the tab past fixWidth; a style passed in comes later and can
  // override it.
  return (
    <Pressable {...pressable} testID={testID} style={[styles.tab, { backgroundColor: fill }]}>
      <View {...content} style={[styles.content, { minWidth: fixWidth }, style]}>
        <Text typography="label/xs" color={labelColor(disabled, isSelected)} style={styles.label}>
          {truncate(label)}
        </Text>
        <Animated.View testID="tab-indicator" style={[styles.pill, indicator]}>
          <Surface
            // The label of a disabled tab is too dark for the usual one.
            backgroundColor={disabled ? 'fill/inactive/tertiary' : 'fill/active/tertiary'}
            borderRadius="full"
            elevation="soft/down/small"
            style={styles.fill}
          />
        </Animated.View>
      </View>
    </Pressable>
  );
}
TabItem.displayName = 'TabsBackground.Tab';
