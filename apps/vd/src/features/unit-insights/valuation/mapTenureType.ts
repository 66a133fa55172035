/** The code of a tenure, however it is written. */
export function mapTenureType(tenure = '') {
  const text = tenure.toUpperCase();
  if (text === 'F' || text.includes('FREEHOLD')) return 'F';
  return text === 'L' || text.includes('LEASEHOLD') ? 'L' : undefined;
}
