import { cloneIcon } from '@tessel/icon';
import { ChevronDownSmallOutline, ChevronUpSmallOutline } from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import { Surface } from '@tessel/surface';
import type { TextProps } from '@tessel/text';
import { oncePerTheme, useTessel, withStaticProperties } from '@tessel/theme';
import { Children, type ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { CheckboxIndicator } from './CheckboxIndicator';
import { CheckboxProvider, type CheckboxState, useCheckbox } from './CheckboxProvider';
import { ControlText } from './ControlText';
import { HIT_SLOP } from './constants';
import { hoverBackground } from './hoverBackground';
import type { ItemIconProps } from './ItemIcon';
import { useCheckboxText } from './useCheckboxText';
import { type ControlProps, useControl } from './useControl';

export type CheckboxProps = ControlProps & {
  checked?: CheckboxState['checked'];
  /** Called with the value before the press. */
  onCheckedChange?: (checked: boolean) => void;
  suffixIcon?: ReactNode;
};

const checkboxStyles = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      paddingHorizontal: spacing('x3'),
      paddingVertical: spacing('x4'),
    },
    compact: { flexDirection: 'row', padding: spacing('x3', 2), alignSelf: 'flex-start' },
    content: { flex: 1, paddingHorizontal: spacing('x3') },
  }),
);

function CheckboxRoot({
  checked,
  onCheckedChange,
  suffixIcon,
  style,
  children,
  testID = 'tessel-checkbox',
  ...rest
}: CheckboxProps) {
  const tessel = useTessel();
  const styles = checkboxStyles(tessel);
  const hasContent = Children.toArray(children).length > 0;
  const { props, state } = useControl(rest, () => onCheckedChange?.(Boolean(checked)));

  return (
    <Surface.Pressable
      accessibilityRole="checkbox"
      aria-checked={checked === 'indeterminate' ? 'mixed' : Boolean(checked)}
      backgroundColor={hoverBackground(state)}
      borderRadius={hasContent ? undefined : tessel.selectionControlsCheckboxBorderRadius()}
      {...props}
      testID={testID}
      style={[hasContent ? styles.row : styles.compact, style]}
    >
      <CheckboxProvider checked={checked} state={state}>
        <CheckboxIndicator />
        {hasContent && <View style={styles.content}>{children}</View>}
        {suffixIcon}
      </CheckboxProvider>
    </Surface.Pressable>
  );
}
CheckboxRoot.displayName = 'Checkbox';

function CheckboxIcon({ children, iconSize = 24, ...icon }: ItemIconProps) {
  const { state } = useCheckbox();
  const fill = useTessel().color(
    state.disabled ? 'icon/inactive/primary' : 'icon/active/secondary',
  );
  return cloneIcon(children, { width: iconSize, height: iconSize, fill, ...icon });
}
CheckboxIcon.displayName = 'Checkbox.Icon';

type IconChevronDownProps = Omit<PressableProps, 'onPress'> & {
  /** Without it a press goes to the checkbox beneath. */
  onPressIcon?: () => void;
  isExpanded?: boolean;
};

function IconChevronDown({ onPressIcon, isExpanded, ...pressable }: IconChevronDownProps) {
  const { details } = useLabels();
  return (
    <Pressable
      {...(onPressIcon
        ? { accessibilityRole: 'button', 'aria-label': details, 'aria-expanded': isExpanded }
        : { accessible: false, tabIndex: -1 })}
      hitSlop={HIT_SLOP}
      {...pressable}
      pointerEvents={onPressIcon ? 'box-only' : 'none'}
      onPress={onPressIcon}
    >
      <CheckboxIcon>
        {isExpanded ? <ChevronUpSmallOutline /> : <ChevronDownSmallOutline />}
      </CheckboxIcon>
    </Pressable>
  );
}

const CheckboxLabel = (text: TextProps) => (
  <ControlText typography="body/s" color={useCheckboxText().textColor} {...text} />
);
CheckboxLabel.displayName = 'Checkbox.Label';

const CheckboxSecondaryText = (text: TextProps) => (
  <ControlText typography="body/xs" color={useCheckboxText().secondaryTextColor} {...text} />
);
CheckboxSecondaryText.displayName = 'Checkbox.SecondaryText';

/** A box to tick, with the content that it is about. */
export const Checkbox = withStaticProperties(CheckboxRoot, {
  Indicator: CheckboxIndicator,
  Icon: CheckboxIcon,
  IconChevronDown,
  Label: CheckboxLabel,
  SecondaryText: CheckboxSecondaryText,
});
