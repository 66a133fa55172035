import { useTessel } from '@tessel/theme';
import {
  ValidationFieldWrapper,
  type ValidationFieldWrapperProps,
} from '../frame/ValidationFieldWrapper';

/** The room that a field takes in the column of its step. */
export function FieldFrame({ style, ...field }: ValidationFieldWrapperProps) {
  const { spacing } = useTessel();
  return <ValidationFieldWrapper {...field} style={[{ marginBottom: spacing('x6') }, style]} />;
}
