export { IntroTooltipModal } from './IntroTooltipModal';
