import { RadioGroup } from '@tessel/selection';
import { BottomModalView } from '@vd/kit/bottom-modal';
import { injectViewId } from '@vd/kit/test-ids';
import { ScrollView, type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';

export interface DropDownOption<Code extends string = string> {
  code: Code;
  text: string;
  testId?: string;
}

interface Props<Code extends string> {
  visibility: boolean;
  title: string;
  options: readonly DropDownOption<Code>[];
  selectedCode?: Code;
  containerStyle?: StyleProp<ViewStyle>;
  onHideRequest: () => void;
  onPressItem: (option: DropDownOption<Code>) => void;
}

/** A sheet with a short list, of which one line is chosen. */
export function DropDownModal<Code extends string>({
  visibility,
  title,
  options,
  selectedCode,
  containerStyle,
  onHideRequest,
  onPressItem,
}: Props<Code>) {
  const { height } = useWindowDimensions();
  return (
    <BottomModalView
      isVisible={visibility}
      title={title}
      contentStyle={containerStyle}
      onClosePress={onHideRequest}
      onDismiss={onHideRequest}
      enableContentPanningGesture={false}
    >
      <RadioGroup
        value={selectedCode}
        onValueChange={(code) => {
          const option = options.find((one) => one.code === code);
          if (option) onPressItem(option);
        }}
      >
        <ScrollView style={{ height: height / 5 }}>
          {options.map(({ code, text, testId }) => (
            <RadioGroup.Radio key={code} value={code} {...injectViewId(testId)}>
              <RadioGroup.Radio.Label>{text}</RadioGroup.Radio.Label>
            </RadioGroup.Radio>
          ))}
        </ScrollView>
      </RadioGroup>
    </BottomModalView>
  );
}
