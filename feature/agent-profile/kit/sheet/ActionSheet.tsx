import { Icon } from '@tessel/icon';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { Pressable, StyleSheet } from 'react-native';
import type { MediaAction } from '../ActionRow';
import {
  TesselBottomModalWrapper,
  type TesselBottomModalWrapperProps,
} from './TesselBottomModalWrapper';

interface Props extends Omit<TesselBottomModalWrapperProps, 'children'> {
  actions: (MediaAction & { testID?: string })[];
}

const rowStyle = oncePerTheme(
  ({ spacing }) =>
    StyleSheet.create({
      row: { flexDirection: 'row', alignItems: 'center', gap: spacing('x4'), minHeight: 48 },
    }).row,
);

/** Asks what is to be done. */
export function ActionSheet({ actions, ...sheet }: Props) {
  const row = rowStyle(useTessel());
  return (
    <TesselBottomModalWrapper {...sheet}>
      {actions.map(({ icon, label, ...action }) => (
        <Pressable key={label} role="button" {...action} style={row}>
          <Icon icon={icon} />
          <Text typography="body/s">{label}</Text>
        </Pressable>
      ))}
    </TesselBottomModalWrapper>
  );
}
