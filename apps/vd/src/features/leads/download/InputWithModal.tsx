import { ChevronDownSmallOutline } from '@tessel/icons';
import { TextField } from '@tessel/text-field';
import { injectViewId } from '@vd/kit/test-ids';
import { useState } from 'react';
import { View } from 'react-native';
import { DropDownModal, type DropDownOption } from './DropDownModal';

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
