export { IntroTooltipView, type IntroTooltipViewProps } from './IntroTooltipView';
