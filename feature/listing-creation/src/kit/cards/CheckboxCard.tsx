import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import { Checkbox, type CheckboxProps } from '@tessel/selection';
import { Surface } from '@tessel/surface';
import { Text, type TextProps } from '@tessel/text';
import { type ColorToken, useTessel, withStaticProperties } from '@tessel/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

function Card({ children, style, checked, disabled, ...checkbox }: CheckboxProps) {
  const { spacing } = useTessel();
  return (
    <Surface
      backgroundColor={disabled ? 'fill/inactive/primary' : 'surface'}
      borderColor={checked ? 'border/active/primary' : 'border/active/secondary'}
      borderWidth={1}
      borderRadius="medium"
      style={[
        styles.row,
        { gap: spacing('x3'), padding: spacing('x4', 1) },
        disabled && styles.disabled,
        style,
      ]}
    >
      <View style={[styles.row, styles.content, { gap: spacing('x3') }]}>{children}</View>
      <Checkbox checked={checked} disabled={disabled} {...checkbox} />
    </Surface>
  );
}
Card.displayName = 'CheckboxCard';

export const CheckboxCardImage = ({ icon, bgColor }: { icon: TesselIcon; bgColor: ColorToken }) => (
  <Surface backgroundColor={bgColor} borderRadius="full" style={styles.image}>
    <Icon icon={icon} color="icon/active/tertiary" />
  </Surface>
);

const Info = ({ style, ...column }: ViewProps) => (
  <View style={[styles.content, style]} {...column} />
);
Info.displayName = 'CheckboxCardInfo';

const Row = ({ children }: { children?: ReactNode }) => (
  <View style={[styles.row, { gap: useTessel().spacing('x1') }]}>{children}</View>
);

export const CheckboxCardInfoTitle = (title: TextProps) => (
  <Text typography="label/m" numberOfLines={1} {...title} />
);

export const CheckboxCardInfo = withStaticProperties(Info, {
  Title: CheckboxCardInfoTitle,
  Description: Row,
  Badge: Row,
});

/** Something to choose, with a picture and a few words. Only the checkbox takes presses. */
export const CheckboxCard = withStaticProperties(Card, {
  Image: CheckboxCardImage,
  Info: CheckboxCardInfo,
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  content: { flex: 1 },
  disabled: { opacity: 0.5 },
  image: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
