import { BuildProfile, Config } from '@core/env';

const help = Config.ORIGINS['help-web'];

/** Where agents read about posting on both portals, with the unified ad products and without. */
export const aboutLink = (isUnified: boolean) =>
  isUnified
    ? `${help}/posting-on-both-portals`
    : BuildProfile.select({
        orlenta: `${help}/cross-listing-from-orlenta`,
        default: `${help}/cross-listing`,
      });
