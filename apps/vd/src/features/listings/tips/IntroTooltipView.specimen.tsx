import { StoreProvider } from '@vd/domain/StoreProvider';
import { IntroTooltipView } from './IntroTooltipView';

export const Tip = () => (
  <StoreProvider>
    <IntroTooltipView title="Still available?" description="Tell buyers with one tap." />
  </StoreProvider>
);
