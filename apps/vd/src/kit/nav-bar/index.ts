export { NavBar, type NavBarProps } from './NavBar';
export { NavBarHeight } from './NavBarHeight';
export { TitleContent, type TitleContentProps } from './TitleContent';
