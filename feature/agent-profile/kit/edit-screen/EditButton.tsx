import { RoundButton } from '@tessel/button';
import {
  EditPencilWriteOutline,
  LockPrivateFill,
  PlusAddSmallFill,
  type TesselIcon,
} from '@tessel/icons';
import { Text } from '@tessel/text';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useAgentsTranslation } from '../../useAgentsTranslation';

export interface EditButtonProps {
  onPress?: () => void;
  disabled?: boolean;
  /** There is nothing to edit yet, only to add. */
  isEmpty?: boolean;
  /** The agent's package does not hold it. */
  isLocked?: boolean;
  customIcon?: TesselIcon;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** What screen readers say of it. */
  accessibilityLabel?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

function iconOf({ isLocked, customIcon, isEmpty }: EditButtonProps) {
  if (isLocked) return LockPrivateFill;
  return customIcon ?? (isEmpty ? PlusAddSmallFill : EditPencilWriteOutline);
}

/** Opens the editor of what it stands beside. */
export function EditButton(props: EditButtonProps) {
  const { onPress, disabled, isEmpty, title, titleStyle, testID = 'edit-button', style } = props;
  const translate = useAgentsTranslation();
  const Icon = iconOf(props);
  return (
    <View style={[styles.row, style]}>
      {title && (
        <Text typography="body/s" style={titleStyle}>
          {title}
        </Text>
      )}
      <RoundButton
        small
        disabled={disabled}
        onPress={onPress}
        testID={testID}
        accessibilityLabel={
          props.accessibilityLabel ?? title ?? translate(isEmpty ? 'add' : 'edit')
        }
      >
        <Icon />
      </RoundButton>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
