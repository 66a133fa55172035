import { IconDeskora } from '@vd/kit/icon-font';
import { Touchable } from '@vd/kit/touchable';
import { useLocalize } from '@vd/shell/locale';
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

export interface InputRightAccessoryProps {
  renderRightAccessory?: (isFocused: false) => ReactNode;
  secureTextEntry?: boolean;
  /** The entry shows dots in place of its text. */
  isHidden: boolean;
  onReveal: () => void;
  accessoryContainer: StyleProp<ViewStyle>;
  accessoryIconStyle: StyleProp<TextStyle>;
}

/** What stands at the end of an input: its own content, or the eye that reveals a password. */
export function InputRightAccessory({
  renderRightAccessory,
  secureTextEntry,
  isHidden,
  onReveal,
  accessoryContainer,
  accessoryIconStyle,
}: InputRightAccessoryProps) {
  const { formatMessage } = useLocalize();
  if (renderRightAccessory) return renderRightAccessory(false);
  if (!secureTextEntry) return null;

  return (
    <View style={accessoryContainer}>
      <Touchable
        onPress={onReveal}
        accessibilityLabel={formatMessage({
          id: isHidden ? 'kit.show_password' : 'kit.hide_password',
        })}
      >
        <IconDeskora
          name={isHidden ? IconDeskora.icons.Show : IconDeskora.icons.Hide}
          style={accessoryIconStyle}
        />
      </Touchable>
    </View>
  );
}
