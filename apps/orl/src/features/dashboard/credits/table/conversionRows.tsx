import { Tones } from '@orl/base/theme/Tones';
import type { ConversionSnapshot, TotavoConversionSnapshot } from '../shaping/conversions';
import type { InventoryRow } from '../shaping/InventoryRow';
import { CreditConversionInfoIcon, TotavoCreditConversionInfoIcon } from './ConversionInfoIcon';

const section = {
  backgroundColor: Tones.page,
  hideBorder: true,
  hideExpandIcon: true,
  hideSectionHeader: false,
};

export const creditConversionRow = ({ total, sections }: ConversionSnapshot): InventoryRow => ({
  title: 'Credit\nConversion',
  data: [total.listing, total.adcredit, total.feature],
  infoIcon: <CreditConversionInfoIcon />,
  subsectionData: sections.map(({ title, rows }) => ({
    ...section,
    title,
    data: [],
    subsectionData: rows.map(({ text, listing, adcredit, feature, isExpired }) => ({
      title: text,
      data: [listing, adcredit, feature],
      highlighted: isExpired,
      hideSectionHeader: false,
    })),
  })),
});

export const totavoConversionRow = ({
  total,
  sections,
}: TotavoConversionSnapshot): InventoryRow => ({
  title: 'Totavo Credit Conversion',
  data: [total.adcredit, total.totavo],
  infoIcon: <TotavoCreditConversionInfoIcon />,
  subsectionData: sections.map(({ logo, title, adcredit, totavo, onTitleClick }) => ({
    ...section,
    logo,
    title,
    data: [adcredit, totavo],
    onTitleClick,
  })),
});
