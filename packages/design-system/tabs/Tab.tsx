/*
 * Renders a tab as an optional icon and a label with an underline. The tabs context gives the
 * variant and colour choices, useTab the selection, press props and fill, and useIndicator the
 * animated style of the underline; both hooks take the tab's id.
 */
import { Divider } from '@tessel/divider';
import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import { Text } from '@tessel/text';
import { type ColorToken, oncePerTheme, useTessel } from '@tessel/theme';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { iconColor } from './iconColor';
import { type TabsLook, useTabs } from './TabsContext';
import { truncate } from './truncate';
import { useIndicator } from './useIndicator';
import { useTab } from './useTab';

export type TabProps = ViewProps & {
  id: string;
  label: string;
  icon?: TesselIcon;
  disabled?: boolean;
};

/**
 * The line colour can differ between bars of one theme, so it is an argument. The line has a left
 * edge and no width here: its right edge comes with the animated style.
 */
const tabStyles = oncePerTheme(({ color, spacing }, indicatorColor: ColorToken) =>
  StyleSheet.create({
    tab: { flexGrow: 1 },
    content: {
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: spacing('x3'),
      paddingHorizontal: spacing('x4'),
      borderColor: color('border/active/secondary'),
    },
    beside: { flexDirection: 'row', gap: spacing('x1') },
    above: { flexDirection: 'column', gap: spacing('x2') },
    indicator: {
      position: 'absolute',
      left: 0,
      bottom: 1,
      height: 3,
      borderTopLeftRadius: spacing('x4'),
      borderTopRightRadius: spacing('x4'),
      backgroundColor: color(indicatorColor),
    },
  }),
);

/**
 * Disabled goes first, so a disabled tab keeps its inactive colour even when selected or when the
 * bar sets its own text colours.
 */
function labelColor(look: TabsLook, disabled: boolean, isSelected: boolean): ColorToken {
  if (disabled) return 'text/inactive/tertiary';
  return isSelected
    ? (look.textActiveColor ?? 'text/active/primary')
    : (look.textInactiveColor ?? 'text/active/secondary');
}

/**
 * Style and the remaining view props go to the inner view, while testID goes to the pressable and,
 * with a suffix, to the icon.
 */
export function Tab({ id, label, icon, disabled = false, testID, style, ...content }: TabProps) {
  const look = useTabs();
  const { isSelected, pressable, fill } = useTab(id, disabled);
  const indicator = useIndicator(id, { x: 0 });
  const styles = tabStyles(useTessel(), look.indicatorColor ?? 'fill/active/primary');
  const isLabelFocused = look.variant === 'label-focused';

  return (
    <Pressable
      {...pressable}
      testID={testID ?? 'tessel-tab'}
      style={[styles.tab, { backgroundColor: fill }]}
    >
      <View
        {...content}
        style={[styles.content, isLabelFocused ? styles.beside : styles.above, style]}
      >
        {icon && (
          <Icon
            icon={icon}
            width={20}
            height={20}
            color={iconColor(disabled, isSelected)}
            testID={testID && `${testID}-icon`}
          />
        )}
        <Text
          typography={isLabelFocused ? 'label/m' : 'caption/xs'}
          color={labelColor(look, disabled, isSelected)}
        >
          {truncate(label)}
        </Text>
      </View>
      <Animated.View testID="tab-indicator" style={[styles.indicator, indicator]} />
      <Divider style={look.dividerStyle} />
    </Pressable>
  );
}
Tab.displayName = 'Tabs.Tab';
