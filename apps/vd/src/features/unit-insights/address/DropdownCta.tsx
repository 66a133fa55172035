import { ChevronDownSmallOutline } from '@tessel/icons';
import { TextField } from '@tessel/text-field';
import { memo } from 'react';

interface DropdownCtaProps {
  title: string;
  placeholder: string;
  selectedValue?: string;
  isDisabled?: boolean;
  onPress?: () => void;
}

/** A field whose value is chosen elsewhere. */
export const DropdownCta = memo(
  ({ title, placeholder, selectedValue, isDisabled = false, onPress }: DropdownCtaProps) => (
    <TextField disabled={isDisabled}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>{title}</TextField.TitleLayout.Title>
      </TextField.TitleLayout>
      <TextField.InputLayout onPress={onPress}>
        <TextField.InputLayout.Input
          readOnly
          placeholder={placeholder}
          value={selectedValue ?? ''}
          onPress={onPress}
        />
        <TextField.InputLayout.Icon>
          <ChevronDownSmallOutline />
        </TextField.InputLayout.Icon>
      </TextField.InputLayout>
    </TextField>
  ),
);
DropdownCta.displayName = 'DropdownCta';
