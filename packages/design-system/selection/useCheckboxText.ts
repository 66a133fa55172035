import { useCheckbox } from './CheckboxProvider';
import { rowTextColors } from './rowTextColors';

export const useCheckboxText = () => rowTextColors(useCheckbox().state);
