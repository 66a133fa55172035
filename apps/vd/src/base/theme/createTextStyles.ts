import type { ThemeColors } from './themeColors';

const REGULAR = 'Inter-Regular';
const BOLD = 'Poppins-SemiBold';
const LIGHT_HEADING = 'Poppins-Regular';

/** The text styles of the older screens, by their names. */
export function createTextStyles(colors: ThemeColors) {
  const style =
    (fontFamily: string) =>
    (fontSize: number, lineHeight: number, color = colors.textPrimary) => ({
      fontFamily,
      fontSize,
      lineHeight,
      color,
    });
  const regular = style(REGULAR);
  const bold = style(BOLD);

  return {
    textBase: regular(14, 20),
    caption: regular(12, 16, colors.textThird),
    captionSmall: regular(12, 16),
    captionText: regular(12, 18, colors.textThird),
    captionTiny: regular(12, 16, colors.textThird),
    captionTinyDark: regular(12, 16),
    captionTinyBold: bold(12, 16),
    captionTinyBold2: bold(12, 16, colors.textThird),
    tag: bold(12, 16),
    button: bold(14, 20, colors.primary),
    button2: bold(12, 16),
    button3: bold(14, 20),
    pressableTitle: bold(14, 20, colors.primary),
    reversedButton: bold(14, 20, colors.white),
    reversedButtonDimmed: bold(14, 20, colors.silver),
    h1: bold(24, 32),
    h2: bold(20, 28),
    h3: bold(16, 24),
    h5: bold(16, 24),
    headline6: bold(20, 26),
    title: bold(16, 24),
    subtitle2: bold(14, 20),
    header: bold(16, 24),
    subText1: bold(16, 22),
    subText2: regular(14, 20, colors.textThird),
    bodyRegular1: regular(16, 24),
    bodyRegular1Green: regular(16, 24, colors.emeraldGreen),
    bodyRegular2: regular(14, 20),
    bodyRegular3: regular(12, 18),
    bodyRegular4: regular(14, 18),
    bodyBigRegular: regular(16, 24),
    bodyRegular3Dimmed: regular(12, 18, colors.textThird),
    bodyBold1: bold(16, 24),
    bodyBold2: bold(14, 20),
    bodyBold3: bold(12, 18),
    bodyBold4: bold(14, 18),
    bodyBold5: bold(16, 24),
    bodySmall1: regular(12, 16),
    paraRegular1: regular(14, 22),
    paraRegular2: regular(14, 22, colors.textThird),
    paraBold1: bold(14, 22),
    paraBold2: bold(14, 22, colors.textThird),
    subHeading: bold(16, 24),
    textFontPoppinsBase: style(LIGHT_HEADING)(14, 20),
    textFontPoppinsBold: bold(20, 28),
    textFontPoppinsBoldDimmed: bold(20, 28, colors.textThird),
    sectionLabel: regular(14, 20, colors.textThird),
    sectionTitleLeft: bold(14, 20),
    captionWarningText: regular(12, 16, colors.orangeDark),
    warningTag: bold(12, 16, colors.orangeDark),
    disabledPerformanceTitle: regular(12, 16, colors.textDisable),
    performanceTitle: regular(12, 16),
    contextBold2: bold(12, 16),
    subDescription: regular(12, 16, colors.textThird),
  };
}
