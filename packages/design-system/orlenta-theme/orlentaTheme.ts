import { type BrandTheme, Palette, type RadiusName, typographyScale } from '@tessel/theme';

const { blue } = Palette;

export const ORLENTA_FONT_FAMILY = 'Mulish';
export const ORLENTA_FONT_WEIGHTS = { regular: '400', semiBold: '600' };

const round = (borderRadius: RadiusName) => ({ borderRadius });

/** What the Orlenta brand changes: its font, blue accents and tighter corners. */
export const orlentaTheme: BrandTheme = {
  colors: {
    fill: { active: { primary: blue[60], secondary: blue[10] } },
    text: { active: { quaternary: blue[70] }, focus: { primary: blue[60] } },
    border: { active: { quaternary: blue[70] }, neutral: { secondary: blue[30] } },
  },
  typography: typographyScale(ORLENTA_FONT_FAMILY, ORLENTA_FONT_FAMILY),
  buttons: round('small'),
  alerts: round('small'),
  card: round('small-medium'),
  chips: round('xsmall'),
  toast: round('small'),
  placeholder: round('medium'),
  popover: round('small'),
  calendar: round('small-medium'),
  tabContainer: round('small'),
  tabControl: round('xsmall'),
  forms: round('small-medium'),
  selectionTile: round('small-medium'),
  bottomSheet: round('small-medium'),
  charts: round('small-medium'),
};
