const mask = '****';

export function maskPhoneNumber(number?: string | null) {
  if (!number) return '';
  return number.length <= mask.length ? number : mask + number.slice(-mask.length);
}

/** j****@m****.example for j.doe@mail.example.com */
export function maskEmail(email?: string | null) {
  if (!email) return '';
  const [name = '', domain = ''] = email.split('@');
  const [host = '', suffix = ''] = domain.split('.');
  return `${name.charAt(0)}${mask}@${host.charAt(0)}${mask}.${suffix}`;
}
