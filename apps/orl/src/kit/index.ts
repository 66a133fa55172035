// What the first screens do without is imported from its own folder.
export { Button } from './button';
export { ErrorView } from './error-view';
export { FloatingLabelInput } from './floating-label-input';
export { Header } from './header';
export { Icon } from './icon';
export { IntroTooltipModal } from './intro-tooltip';
export { Progress } from './progress';
export { Text } from './text';
export { Touchable } from './touchable';
