import { rowTextColors } from './rowTextColors';
import { useSwitch } from './SwitchProvider';

export const useSwitchText = () => rowTextColors(useSwitch().state);
