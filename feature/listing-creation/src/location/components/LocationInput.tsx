/*
 * Lays out a Tessel text field in up to three parts: a title row, the input and a line of help for
 * the error. It keeps no state: the text comes in as value and leaves through onChangeText.
 */
import { TextField } from '@tessel/text-field';
import type { ComponentProps, ReactNode } from 'react';

/**
 * Taken from the component itself, so the props picked below follow the library's own types.
 */
type InputProps = ComponentProps<typeof TextField.InputLayout.Input>;

/**
 * The picked props are not named in the component's parameters, so they reach the input unchanged
 * through the rest spread.
 */
export interface LocationInputProps
  extends Pick<
    InputProps,
    | 'value'
    | 'onChangeText'
    | 'onFocus'
    | 'onBlur'
    | 'placeholder'
    | 'inputMode'
    | 'returnKeyType'
    | 'clearButtonMode'
    | 'multiline'
    | 'autoFocus'
    | 'style'
  > {
  /**
   * Without a title the whole row is left out, and subtitle and titleButton with it.
   */
  title?: string;
  subtitle?: string;
  /** Stands at the end of the title. */
  titleButton?: ReactNode;
  maxLength?: number;
  disabled?: boolean;
  /**
   * Marks the field by itself; the text of error needs both this and a non-empty error.
   */
  hasError?: boolean;
  /** What is wrong. */
  error?: string;
  /** The test ids of the parts begin with it. */
  testID: string;
  /**
   * Defaults to testID with "-label" added: "test-a" gives "test-a-label".
   */
  titleTestID?: string;
  errorTestID?: string;
}

/** A text with its name and what is wrong with it. */
export const LocationInput = ({
  title,
  subtitle,
  titleButton,
  maxLength,
  disabled,
  hasError = false,
  error,
  testID,
  titleTestID = `${testID}-label`,
  errorTestID = `${testID}-input-error-message`,
  ...input
}: LocationInputProps) => (
  <TextField testID={testID} maxLength={maxLength} disabled={disabled} error={hasError}>
    {title && (
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title testID={titleTestID}>{title}</TextField.TitleLayout.Title>
        {subtitle && (
          <TextField.TitleLayout.Subtitle testID={`${testID}-subtitle`}>
            {subtitle}
          </TextField.TitleLayout.Subtitle>
        )}
        {titleButton}
      </TextField.TitleLayout>
    )}
    <TextField.InputLayout>
      <TextField.InputLayout.Input testID={`${testID}-input`} {...input} />
    </TextField.InputLayout>
    {hasError && error && (
      <TextField.HelperLayout>
        <TextField.HelperLayout.HelpText testID={errorTestID}>
          {error}
        </TextField.HelperLayout.HelpText>
      </TextField.HelperLayout>
    )}
  </TextField>
);
