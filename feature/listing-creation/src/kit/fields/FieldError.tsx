import { Text, type TextProps } from '@tessel/text';
import { errorRole } from '@tessel/text-field/errorRole';
import { useContext } from 'react';

/** What is wrong with a field that is no text. */
export const FieldError = (text: TextProps) => (
  <Text typography="caption/xs" color="text/error/primary" role={useContext(errorRole)} {...text} />
);
