import type { BottomSheetHandle } from '@tessel/bottom-sheet';
import { SelectField } from '@tessel/select-field';
import { RadioGroup } from '@tessel/selection';
import { TextField } from '@tessel/text-field';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { type ReactElement, useRef } from 'react';
import { FlatList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheetHeight } from '../draft/state/BottomSheetHeight';

interface Option {
  value: string;
  label: string;
}

export interface SheetPickerProps {
  title: string;
  /** Beside the title, such as that the field is optional. */
  subtitle?: string;
  placeholder: string;
  options: readonly Option[];
  value?: string | null;
  /** What the field shows, where it is not the label of the chosen option. */
  displayValue?: string | null;
  onChange: (value: string) => void;
  disabled?: boolean;
  /** What is wrong with the choice. */
  error?: string;
  /** The test ids of the parts begin with it. */
  testID: string;
  optionTestID?: string;
  /** Stands below the options, such as the news that they did not load. */
  footer?: ReactElement;
}

const sheetHeight = BottomSheetHeight(48, 480, 120);

/** A field whose value is chosen from a list in a sheet. */
export function SheetPicker({
  title,
  subtitle,
  placeholder,
  options,
  value,
  displayValue = options.find((option) => option.value === value)?.label,
  onChange,
  disabled,
  error,
  testID,
  optionTestID = `${testID}-option-`,
  footer,
}: SheetPickerProps) {
  const sheet = useRef<BottomSheetHandle>(null);
  const tessel = useTessel();
  const { spacing } = tessel;
  const { bottom } = useSafeAreaInsets();
  const close = () => sheet.current?.close();

  function choose(chosen?: string | null) {
    if (chosen == null) return;
    close();
    onChange(chosen);
  }

  return (
    <SelectField
      ref={sheet}
      isFullWidth
      disabled={disabled}
      error={Boolean(error)}
      headerTitle={title}
      snapHeight={sheetHeight(Math.max(options.length, footer ? 4 : 0))}
      testID={`${testID}-select-field`}
      renderContent={
        <RadioGroup value={value} onValueChange={choose}>
          <FlatList
            testID={`${testID}-dropdown-list-container`}
            data={options}
            // Addresses of a project can share a postal code.
            keyExtractor={(_option, index) => String(index)}
            renderItem={({ item }) => (
              <RadioGroup.Radio value={item.value} testID={`${optionTestID}${item.value}`}>
                <RadioGroup.Radio.Label>{item.label}</RadioGroup.Radio.Label>
              </RadioGroup.Radio>
            )}
            ListFooterComponent={footer}
            contentContainerStyle={{
              paddingBottom: getFlatListBottomPadding(spacing('x4'), bottom),
            }}
          />
        </RadioGroup>
      }
    >
      <SelectField.TitleLayout>
        <SelectField.TitleLayout.Title testID={`${testID}-dropdown-title`}>
          {title}
        </SelectField.TitleLayout.Title>
        {subtitle && (
          <SelectField.TitleLayout.Subtitle>{subtitle}</SelectField.TitleLayout.Subtitle>
        )}
      </SelectField.TitleLayout>
      <SelectField.InputLayout
        aria-label={`${title}, ${displayValue || placeholder}`}
        onPress={() => sheet.current?.open()}
      >
        <SelectField.InputLayout.Content
          testID={`${testID}-dropdown-input-value`}
          value={displayValue ?? ''}
          placeholder={placeholder}
          style={pickedTextOf(tessel)}
        />
        {!disabled && <SelectField.InputLayout.IconArrow />}
      </SelectField.InputLayout>
      {error && (
        <TextField.HelperLayout>
          <TextField.HelperLayout.HelpText testID={`${testID}-input-error-message`}>
            {error}
          </TextField.HelperLayout.HelpText>
        </TextField.HelperLayout>
      )}
    </SelectField>
  );
}

/** What was picked is as large as what is typed in the fields beside it. */
export const pickedTextOf = oncePerTheme(({ typography }) => ({
  ...typography('body/xs'),
  marginVertical: 14,
}));

/** The space below the last option of a sheet. */
const getFlatListBottomPadding = (spacing: number, inset: number) => 2 * spacing + inset;
