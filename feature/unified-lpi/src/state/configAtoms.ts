import { BuildProfile, brandOf, Config, marketOf } from '@core/env';
import { currentLocaleResultAtom } from '@core/locale';
import { succeededOr } from '@core/result';
import { atom } from 'jotai';
import type { ReactNode } from 'react';
import { type CoachmarkStep, LpiMarket, SupportedLocales } from '../constants';
import type { Feedback } from '../data/ListingPerformanceGateway';
import type { LpiEntrySource } from '../LpiEntrySource';

/** One opening of the insights. What belongs to it is gone with the next. */
export const visitAtom = atom({ listingId: '' });

// What the host says. The navigator fills these before the screen renders.

export const listingIdAtom = atom(
  (get) => get(visitAtom).listingId,
  (_get, set, listingId: string) => set(visitAtom, { listingId }),
);
export const agentIdAtom = atom('');
export const isBuyerSearchEnabledAtom = atom(false);
export const entrySourceAtom = atom<LpiEntrySource | null>(null);
export const packageTypeAtom = atom('');
export const accountTypeAtom = atom('');
export const featuresAtom = atom<Readonly<Record<string, unknown>>>({});
export const isAdProductsMappingEnabledAtom = atom(false);
export const onNavigateToLeadsAtom = atom<((listingId: string) => void) | null>(null);
export const onPostFeedbackAtom = atom<((feedback: Feedback) => void) | null>(null);
export const onErrorAtom = atom<((exception: unknown) => void) | null>(null);
export const renderCoachmarkAtom = atom<((step: CoachmarkStep) => ReactNode) | null>(null);

// What follows from the build, the language and the flags.

export const countryAtom = atom(() => marketOf(Config.BUILD_PROFILE));
export const brandAtom = atom(() => brandOf(Config.BUILD_PROFILE));
export const isOrlAtom = atom(() => Config.BUILD_PROFILE === BuildProfile.Orlenta);

/** The portal whose leads are counted. */
export const marketplaceAtom = atom(() =>
  BuildProfile.select<string>({
    singapore: 'vodi',
    thailand: 'vdth',
    orlenta: LpiMarket.Orl,
    default: LpiMarket.Vdmy,
  }),
);

export const localeAtom = atom((get) =>
  succeededOr(get(currentLocaleResultAtom), SupportedLocales.En),
);

/** Whether the newest numbers are asked for, instead of those of the last intake. */
export const isLpiRealtimeEnabledAtom = atom(
  (get) => get(featuresAtom)['lpi-realtime-app'] === true,
);

/** Whether the insights have tabs, one of them on the competing listings. */
export const isDeskoraLcaAppEnabledAtom = atom(
  (get) => get(featuresAtom)['deskora-lca-app'] === true,
);
