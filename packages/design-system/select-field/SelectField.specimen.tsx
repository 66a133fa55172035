import type { BottomSheetHandle } from '@tessel/bottom-sheet';
import { TextField } from '@tessel/text-field';
import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { SelectField, type SelectFieldProps } from './SelectField';
import { SelectFieldItem } from './SelectFieldItem';

const states = [
  'Johor',
  'Kedah',
  'Kelantan',
  'Kuala Lumpur',
  'Melaka',
  'Negeri Sembilan',
  'Pahang',
  'Penang',
  'Perak',
  'Sabah',
  'Sarawak',
  'Selangor',
];

function States({ chosen = '', ...field }: SelectFieldProps & { chosen?: string }) {
  const sheet = useRef<BottomSheetHandle>(null);
  const [value, setValue] = useState(chosen);
  const title = 'State';

  const choose = (state: string) => {
    setValue(state);
    sheet.current?.close();
  };
  return (
    <SelectField
      ref={sheet}
      headerTitle={title}
      snapHeight="50%"
      renderContent={
        <ScrollView>
          {states.map((state) => (
            <SelectFieldItem
              key={state}
              value={state}
              isActive={state === value}
              onPress={() => choose(state)}
            />
          ))}
        </ScrollView>
      }
      {...field}
    >
      <SelectField.TitleLayout>
        <SelectField.TitleLayout.Title>{title}</SelectField.TitleLayout.Title>
      </SelectField.TitleLayout>
      <SelectField.InputLayout onPress={() => sheet.current?.open()}>
        <SelectField.InputLayout.Content value={value} placeholder="Choose a state" />
        <SelectField.InputLayout.IconArrow />
      </SelectField.InputLayout>
    </SelectField>
  );
}

export const Empty = () => <States />;
export const Chosen = () => <States chosen="Selangor" />;
export const Disabled = () => <States disabled chosen="Pahang" />;
export const Erroneous = () => <States error />;
export const BesideTextField = () => (
  <TextField>
    <TextField.InputLayout>
      <TextField.InputLayout.Input placeholder="City" />
    </TextField.InputLayout>
  </TextField>
);
