export { BackButton, type BackButtonProps } from './BackButton';
export { HeaderRightButton, type HeaderRightButtonProps } from './HeaderRightButton';
export { Toolbar, type ToolbarProps } from './Toolbar';
