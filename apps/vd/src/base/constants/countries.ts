import { Config } from '@core/env';

const countries = {
  sg: { code: '+65', name: 'Singapore' },
  my: { code: '+60', name: 'Malaysia' },
  th: { code: '+66', name: 'Thailand' },
};

const countryOf = (market: string) => new Map(Object.entries(countries)).get(market);

/** The dialling prefix of the market of this build. */
export const getCountryCode = () => countryOf(Config.COUNTRY)?.code;

export const getCountryName = (market: string = Config.COUNTRY) => countryOf(market)?.name;
