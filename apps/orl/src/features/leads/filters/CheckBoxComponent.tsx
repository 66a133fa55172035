import { SingleCheckBox } from '@orl/kit/single-check-box';
import { useTestUtils } from '@orl/shell/test-ids/useTestUtils';
import { Colors } from '@orl/shell/theme';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

interface Props {
  testId: string;
  label?: string;
  checked: boolean;
  disabled?: boolean;
  onChangeValue: () => void;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** One of the options of a filter. */
export function CheckBoxComponent({ testId, label, labelStyle, ...checkBox }: Props) {
  const { injectTestId } = useTestUtils();
  return (
    <SingleCheckBox
      {...checkBox}
      title={label}
      titleStyle={labelStyle}
      checkedColor={Colors.visibility2nd}
      {...injectTestId(`${testId}-option`)}
    />
  );
}
