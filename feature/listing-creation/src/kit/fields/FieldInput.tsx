import { TextField } from '@tessel/text-field';
import type { ComponentProps, ReactNode, Ref } from 'react';
import { StyleSheet, type TextInput } from 'react-native';

type InputProps = ComponentProps<typeof TextField.InputLayout.Input>;

export interface FieldInputProps extends Omit<InputProps, 'ref' | 'testID'> {
  inputRef?: Ref<TextInput | null>;
  title?: string;
  /** Beside the title, such as that the field is optional. */
  note?: string;
  /** Stands at the end of the title. */
  titleButton?: ReactNode;
  /** Such as a currency, before what is typed. */
  prefix?: string;
  /** Such as a unit, after what is typed. */
  suffix?: string;
  disabled?: boolean;
  hasError?: boolean;
  /** What is wrong. */
  error?: string;
  /** Shows while nothing is wrong. */
  hint?: string | false;
  /** At the end of that line. */
  help?: ReactNode;
  /** The test ids of the parts begin with it, but for those that have one of their own. */
  testID: string;
  testIDs?: Partial<Record<'title' | 'note' | 'input' | 'error', string>>;
}

/** A text with its name, its unit and what is wrong with it. */
export const FieldInput = ({
  inputRef,
  title,
  note,
  titleButton,
  prefix,
  suffix,
  disabled,
  hasError = false,
  error,
  hint,
  help,
  maxLength,
  testID,
  testIDs,
  ...input
}: FieldInputProps) => (
  <TextField testID={testID} maxLength={maxLength} disabled={disabled} error={hasError}>
    {title && (
      // Large texts would lie over the field beside it.
      <TextField.TitleLayout style={!titleButton && styles.wrapping}>
        <TextField.TitleLayout.Title testID={testIDs?.title ?? `${testID}-label`}>
          {title}
        </TextField.TitleLayout.Title>
        {note && (
          <TextField.TitleLayout.Subtitle testID={testIDs?.note}>
            {note}
          </TextField.TitleLayout.Subtitle>
        )}
        {titleButton}
      </TextField.TitleLayout>
    )}
    <TextField.InputLayout>
      {prefix && <Unit testID={`${testID}-input-input-prefix`}>{prefix}</Unit>}
      <TextField.InputLayout.Input
        ref={inputRef}
        testID={testIDs?.input ?? `${testID}-input-input`}
        {...input}
      />
      {suffix && <Unit testID={`${testID}-input-input-suffix`}>{suffix}</Unit>}
    </TextField.InputLayout>
    {(error || hint || help) && (
      <TextField.HelperLayout>
        <TextField.HelperLayout.HelpText
          testID={error && (testIDs?.error ?? `${testID}-input-error-message`)}
        >
          {error || hint}
        </TextField.HelperLayout.HelpText>
        {help}
      </TextField.HelperLayout>
    )}
  </TextField>
);

/** Reads as one with what is typed: 1,408 sqft. */
const Unit = (text: { testID: string; children: string }) => (
  <TextField.InputLayout.Text
    typography="body/xs"
    color="text/active/secondary"
    style={styles.unit}
    {...text}
  />
);

const styles = StyleSheet.create({
  wrapping: { flexWrap: 'wrap' },
  unit: { backgroundColor: 'transparent', paddingHorizontal: 0, paddingVertical: 2 },
});
