import type { IconName } from '@vd/base/constants/Icons';
import { FieldLayout } from '@vd/kit/layouts/FieldLayout';
import { Keyboard } from 'react-native';
import type { FieldControlProps } from '../FieldControlProps';
import { PressableInput } from './PressableInput';

interface Props extends Omit<FieldControlProps, 'value' | 'ref' | 'onValueChange'> {
  value: string;
  icon: IconName;
  onPress: () => void;
}

/** A field whose value is chosen elsewhere. */
export const PressableField = ({
  id,
  errorFieldID,
  field,
  value,
  icon,
  error,
  infoText,
  isEditable = true,
  onPress,
  showTitle = false,
  withBottomMargin = true,
  inputStyle,
  inputContainerStyle,
}: Props) => (
  <FieldLayout
    errorFieldID={errorFieldID}
    title={showTitle ? field.label : undefined}
    error={error}
    infoText={field.infoText || infoText}
    withBottomMargin={withBottomMargin}
  >
    <PressableInput
      id={id}
      icon={icon}
      label={(!showTitle && field.label) || field.placeHolderText}
      value={value}
      error={error}
      isEditable={isEditable}
      onPress={() => {
        Keyboard.dismiss();
        onPress();
      }}
      style={inputStyle}
      inputContainerStyle={inputContainerStyle}
    />
  </FieldLayout>
);
