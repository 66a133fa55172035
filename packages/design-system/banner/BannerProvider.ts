import { createContext, useContext } from 'react';
import type { BannerVariant } from './bannerLooks';

const BannerContext = createContext<{ variant?: BannerVariant } | undefined>(undefined);

export const BannerProvider = BannerContext.Provider;

/** What the banner around a part is like. */
export function useBanner() {
  const banner = useContext(BannerContext);
  if (!banner) throw new Error("Component must be wrapped within Tessel's Banner");
  return banner;
}
