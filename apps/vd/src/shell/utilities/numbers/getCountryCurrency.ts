import { Config } from '@core/env';

export const Currency = { S$: 'S$' } as const;

const symbols = { sg: Currency.S$, my: 'RM', th: '฿' } as const;

/** The symbol that stands before prices in the market of this build. */
export const getCountryCurrency = () => symbols[Config.COUNTRY];
