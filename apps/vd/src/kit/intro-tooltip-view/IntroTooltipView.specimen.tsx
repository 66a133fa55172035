import { StoreProvider } from '@vd/state';
import { IntroTooltipView } from '.';

export const Tip = () => (
  <StoreProvider>
    <IntroTooltipView title="Still available?" description="Tell buyers with one tap." />
  </StoreProvider>
);
