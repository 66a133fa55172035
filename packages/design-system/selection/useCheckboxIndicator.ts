import type { ColorToken } from '@tessel/theme';
import { useCheckbox } from './CheckboxProvider';

type IndicatorColors = { backgroundColor?: ColorToken; borderColor?: ColorToken };

export function useCheckboxIndicator(): IndicatorColors {
  const { checked, state } = useCheckbox();
  if (checked) {
    return { backgroundColor: state.disabled ? 'fill/neutral/tertiary' : 'fill/active/tertiary' };
  }
  return { borderColor: state.disabled ? 'border/inactive/primary' : 'border/neutral/primary' };
}
