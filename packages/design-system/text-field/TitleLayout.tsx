import { cloneIcon } from '@tessel/icon';
import type { TesselIconProps } from '@tessel/icons';
import { Text, type TextProps } from '@tessel/text';
import { shrinking } from '@tessel/text/shrinking';
import { useTessel, withStaticProperties } from '@tessel/theme';
import { memo, type ReactNode, useEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ICON_SIZE } from './constants';
import { useFieldLabel } from './FieldLabelProvider';

const TitleRow = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.row, { gap: useTessel().spacing('x1') }, style]} />
);
TitleRow.displayName = 'TextField.TitleLayout';

const Title = memo(({ style, children, ...text }: TextProps) => {
  const [, setLabel] = useFieldLabel();
  useEffect(
    () => setLabel(typeof children === 'string' ? children : undefined),
    [children, setLabel],
  );
  return (
    <Text typography="label/s" {...text} style={[shrinking, style]}>
      {children}
    </Text>
  );
});
Title.displayName = 'TextField.TitleLayout.Title';

const Subtitle = (text: TextProps) => <Text typography="label/xs" {...text} />;
Subtitle.displayName = 'TextField.TitleLayout.Subtitle';

function TitleIcon({ children, ...icon }: TesselIconProps & { children: ReactNode }) {
  const fill = useTessel().color('icon/active/primary');
  return cloneIcon(children, { width: ICON_SIZE, height: ICON_SIZE, fill, ...icon });
}
TitleIcon.displayName = 'TextField.TitleLayout.Icon';

/** The row above the input. */
export const TitleLayout = withStaticProperties(TitleRow, { Title, Subtitle, Icon: TitleIcon });

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
