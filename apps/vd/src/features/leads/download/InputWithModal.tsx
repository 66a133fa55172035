import { ChevronDownSmallOutline } from '@tessel/icons';
import { RadioGroup } from '@tessel/selection';
import { TextField } from '@tessel/text-field';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { injectViewId } from '@vd/kit/injectViewId';
import { useState } from 'react';
import {
  ScrollView,
  type StyleProp,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

/** How long the choice stays in sight, in milliseconds. */
const pause = 500;

interface Props<Code extends string> {
  id: string;
  title: string;
  options: readonly DropDownOption<Code>[];
  selectedCode?: Code;
  onPressItem: (option: DropDownOption<Code>) => void;
}

/** A field that is filled from a short list. */
export function InputWithModal<Code extends string>({
  id,
  title,
  options,
  selectedCode,
  onPressItem,
}: Props<Code>) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const testId = title.toLowerCase();
  return (
    <View {...injectViewId(id)}>
      <TextField>
        <TextField.TitleLayout>
          <TextField.TitleLayout.Title>{title}</TextField.TitleLayout.Title>
        </TextField.TitleLayout>
        <TextField.InputLayout
          onPress={() => setOpen(true)}
          {...injectViewId(`${testId}-input-layout`)}
        >
          <TextField.InputLayout.Input
            readOnly
            value={options.find(({ code }) => code === selectedCode)?.text ?? ''}
            onPress={() => setOpen(true)}
            {...injectViewId(`${testId}-input`)}
          />
          <TextField.InputLayout.Icon>
            <ChevronDownSmallOutline />
          </TextField.InputLayout.Icon>
        </TextField.InputLayout>
      </TextField>
      <DropDownModal
        visibility={isOpen}
        title={title}
        options={options}
        selectedCode={selectedCode}
        onHideRequest={close}
        onPressItem={(option) => {
          onPressItem(option);
          setTimeout(close, pause);
        }}
      />
    </View>
  );
}

interface DropDownOption<Code extends string = string> {
  code: Code;
  text: string;
  testId?: string;
}

interface DropDownModalProps<Code extends string> {
  visibility: boolean;
  title: string;
  options: readonly DropDownOption<Code>[];
  selectedCode?: Code;
  containerStyle?: StyleProp<ViewStyle>;
  onHideRequest: () => void;
  onPressItem: (option: DropDownOption<Code>) => void;
}

/** A sheet with a short list, of which one line is chosen. */
function DropDownModal<Code extends string>({
  visibility,
  title,
  options,
  selectedCode,
  containerStyle,
  onHideRequest,
  onPressItem,
}: DropDownModalProps<Code>) {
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
