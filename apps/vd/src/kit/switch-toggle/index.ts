export { SwitchToggle, type SwitchToggleProps } from './SwitchToggle';
export { THUMB_WIDTH, TRACK_WIDTH } from './widths';
