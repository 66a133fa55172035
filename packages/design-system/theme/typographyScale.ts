export type Typography = {
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
  letterSpacing: number;
};

/** The type scale in a brand's fonts. The weight is part of a font's name, never a style of its own. */
export function typographyScale(heading: string, body: string) {
  const style = (fontFamily: string) => (fontSize: number, lineHeight: number) => ({
    fontFamily,
    fontSize,
    lineHeight,
    letterSpacing: 0,
  });
  const semiBold = style(`${heading}-SemiBold`);
  const regular = style(`${heading}-Regular`);
  const text = style(`${body}-Regular`);

  return {
    display: semiBold(68, 78),
    headline: semiBold(56, 64),
    title: {
      xl: semiBold(48, 56),
      l: semiBold(40, 48),
      m: semiBold(34, 42),
      s: semiBold(28, 36),
      xs: semiBold(24, 32),
    },
    body: {
      l: text(24, 32),
      m: text(18, 28),
      s: text(16, 24),
      xs: text(14, 20),
      xxs: text(12, 16),
    },
    label: {
      l: semiBold(20, 28),
      m: semiBold(16, 24),
      s: semiBold(14, 20),
      xs: regular(14, 20),
    },
    caption: { m: semiBold(14, 20), s: semiBold(12, 16), xs: regular(12, 16) },
  };
}
