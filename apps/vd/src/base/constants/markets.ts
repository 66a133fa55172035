import { Config } from '@core/env';
import type { ValueOf } from './ValueOf';

export const Countries = { My: 'my', Sg: 'sg', Th: 'th' } as const;
export type Country = ValueOf<typeof Countries>;

export const SupportedLocales = { En: 'en', Th: 'th' } as const;
export type SupportedLocale = ValueOf<typeof SupportedLocales>;

/** Sent with the public search of agents. */
export const AppPrefix = { sg: 'vd', my: 'mq', th: 'sv' } as const;

/** The portals whose leads and placements an agent handles. */
export const Marketplaces = { Vd: 'vd', Orl: 'orl' } as const;
export type Marketplace = ValueOf<typeof Marketplaces>;

/** The entry of the market that this build serves. */
export const ofMarket = <T>(choices: Record<Country, T>) => choices[Config.COUNTRY];

/** The language of a fresh installation. */
export const defaultLocale = ofMarket<SupportedLocale>({ sg: 'en', my: 'en', th: 'th' });
