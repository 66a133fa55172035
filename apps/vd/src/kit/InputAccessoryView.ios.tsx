import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { type InputAccessoryViewProps, RightAccessoryType } from '@vd/kit/InputAccessoryViewProps';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { InputAccessoryView as KeyboardBar, View } from 'react-native';

/** The bar above the keyboard, with a button that moves on or ends typing. */
export function InputAccessoryView({ nativeID, rightType, onRightPress }: InputAccessoryViewProps) {
  const { inputAccessoryView } = useTheme();
  const { formatMessage } = useLocalize();
  const id = rightType === RightAccessoryType.Next ? 'common.next' : 'common.done';

  return (
    <KeyboardBar nativeID={nativeID}>
      <View style={inputAccessoryView.container}>
        <View />
        <Touchable onPress={() => onRightPress?.(rightType)}>
          <Text type={Text.types.BodyBold1}>{formatMessage({ id })}</Text>
        </Touchable>
      </View>
    </KeyboardBar>
  );
}
