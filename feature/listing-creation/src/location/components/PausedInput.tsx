import { useDebouncedLocalState } from '../../steps/frame/useDebouncedLocalState';
import { LocationInput, type LocationInputProps } from './LocationInput';

export interface PausedInputProps extends Omit<LocationInputProps, 'value' | 'onChangeText'> {
  value?: string | number | null;
  /** Called with the text once the agent pauses. */
  onUpdate: (text: string) => void;
}

/** A text that reaches the draft when the typing pauses. */
export function PausedInput({ value, onUpdate, ...input }: PausedInputProps) {
  const { localValue, handleChange } = useDebouncedLocalState({
    initialValue: value?.toString(),
    onUpdate,
  });
  return <LocationInput {...input} value={localValue} onChangeText={handleChange} />;
}
