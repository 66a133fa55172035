/** The test id of what bears a title. */
export function formatTestId(value: unknown, title?: string) {
  if (typeof value !== 'string') return '';
  const id = value.replaceAll('.', '-').toLowerCase().replace(' ', '-');
  return title === 'PSF' ? id.replace('price', 'psf') : id;
}
