import { Config } from '@core/env';
import { NO_VALUE } from '@orl/domain/contract/dashboardDate';
import type { Conversion } from '@orl/domain/contract/Inventory';
import { links } from '@platform/links';
import { conversionTotal } from './conversionTotal';

const icons = `${Config.ORIGINS['static-content']}/tessel-ui-core/static/v1.8/icons/svgs`;

const brands = [
  { key: 'vd', logo: { src: `${icons}/vd-logo-o.svg`, color: '#C20001' } },
  { key: 'orl', logo: { src: `${icons}/orl-logo-o.svg`, color: '#0c59bc' } },
] as const;

/** How ad credits of both brands became Totavo credits. The portal has the page to convert more. */
export function massageTotavoCreditConversionData(
  given: Conversion[] | null | undefined,
  portalUrl: string,
) {
  const conversions = given ?? [];
  const ofBrand = (key: string) => conversions.filter(({ brand }) => brand === key);
  const adCreditsOfOrl = conversionTotal(ofBrand('orl'), 'adcredit');
  return {
    total: {
      adcredit: adCreditsOfOrl,
      totavo: conversionTotal(conversions, 'totavocredit', 'adcredit'),
    },
    sections: brands.map(({ key, logo }) => ({
      key,
      logo,
      title: 'Ad Credit Conversion\n(6 AC = 1 TC)',
      adcredit: key === 'vd' ? NO_VALUE : adCreditsOfOrl,
      totavo: conversionTotal(ofBrand(key), 'totavocredit', 'adcredit'),
      onTitleClick: () => links.open(`${portalUrl}/convert-ad-credits`),
    })),
  };
}

export type TotavoConversionSnapshot = ReturnType<typeof massageTotavoCreditConversionData>;
