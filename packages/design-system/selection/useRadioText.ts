import { useRadio } from './RadioProvider';
import { rowTextColors } from './rowTextColors';

export const useRadioText = () => rowTextColors(useRadio().state);
