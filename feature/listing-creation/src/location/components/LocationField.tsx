import { useTessel } from '@tessel/theme';
import {
  ValidationFieldWrapper,
  type ValidationFieldWrapperProps,
} from '../../steps/frame/ValidationFieldWrapper';

/** The room that a field takes in the column of the step. */
export function LocationField({ style, ...field }: ValidationFieldWrapperProps) {
  const { spacing } = useTessel();
  return <ValidationFieldWrapper {...field} style={[{ marginBottom: spacing('x6') }, style]} />;
}
