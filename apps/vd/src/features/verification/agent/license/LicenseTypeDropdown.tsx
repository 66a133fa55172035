import { LicenseType } from '@feature/verified-agent/model/LicenseType';
import type { BottomSheetHandle } from '@tessel/bottom-sheet';
import { SelectField } from '@tessel/select-field';
import { RadioGroup } from '@tessel/selection';
import { useRef } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { VERIFIED_AGENTS_VIEWS_IDS } from '../viewIds';

const ids = VERIFIED_AGENTS_VIEWS_IDS.LICENSE_VERIFICATION;

/** Under the names that the register gives them, in every language. */
const licenseTypes = [
  { id: LicenseType.Ren, title: 'REN (Real Estate Negotiator)' },
  { id: LicenseType.E, title: 'REA (Registered Estate Agent)' },
  { id: LicenseType.Pea, title: 'PEA (Probationary Estate Agent)' },
];

interface Props {
  selectedValue?: LicenseType;
  onSelect: (type: LicenseType) => void;
  placeholder: string;
  label?: string;
}

export function LicenseTypeDropdown({ selectedValue, onSelect, placeholder, label }: Props) {
  const sheet = useRef<BottomSheetHandle>(null);
  const { height } = useWindowDimensions();

  const choose = (id: string) => {
    const chosen = licenseTypes.find((type) => type.id === id);
    if (chosen) onSelect(chosen.id);
    sheet.current?.close();
  };
  return (
    <SelectField
      ref={sheet}
      headerTitle={label || placeholder}
      snapHeight={Math.min(licenseTypes.length * 50 + 80 + 25, height * 0.7)}
      renderContent={
        <ScrollView testID={ids.LICENSE_MODAL_LIST}>
          <RadioGroup labelFirst value={selectedValue} onValueChange={choose}>
            {licenseTypes.map(({ id, title }) => (
              <RadioGroup.Radio key={id} value={id} testID={ids.LICENSE_MODAL_ITEM}>
                <RadioGroup.Radio.Label>{title}</RadioGroup.Radio.Label>
              </RadioGroup.Radio>
            ))}
          </RadioGroup>
        </ScrollView>
      }
    >
      {label && (
        <SelectField.TitleLayout>
          <SelectField.TitleLayout.Title>{label}</SelectField.TitleLayout.Title>
        </SelectField.TitleLayout>
      )}
      <SelectField.InputLayout onPress={() => sheet.current?.open()}>
        <SelectField.InputLayout.Content value={selectedValue} placeholder={placeholder} />
        <SelectField.InputLayout.IconArrow />
      </SelectField.InputLayout>
    </SelectField>
  );
}
