// `RedDot`, `Divider`, `Label`, `RootView`, `SingleCheckBox`, `ActionButtonsFooter`, `Paginator` and
// `CalendarPicker` are imported from their own folders.
export { Button } from './button';
export { ErrorView } from './error-view';
export { FloatingLabelInput } from './floating-label-input';
export { Header } from './header';
export { Icon } from './icon';
export { IntroTooltipModal } from './intro-tooltip';
export { Progress } from './progress';
export { Text } from './text';
export { Touchable } from './touchable';
