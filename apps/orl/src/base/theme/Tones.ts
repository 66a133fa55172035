/** What both brands share; the palette of this one is in `Colors`. */
export const Tones = {
  /** Of all that has no colour of its own: texts, icons, frames. */
  ink: '#0D1011',
  ink2: '#3E4246',
  /** Of what lies above the page, or is chosen. */
  surface: '#1C1F22',
};
