/** Also what the number of such a licence begins with. */
export const LicenseType = { Ren: 'REN', Pea: 'PEA', E: 'E' } as const;
export type LicenseType = (typeof LicenseType)[keyof typeof LicenseType];

/** How many digits follow. */
export const LicenseTypeLengthMap: Record<LicenseType, number> = { REN: 5, PEA: 4, E: 4 };

/** The type and the digits of a number such as "REN12345"; nothing for any other text. */
export function getLicenseDetails(text?: string) {
  for (const licenseType of Object.values(LicenseType)) {
    const licenseNumber = text?.startsWith(licenseType) ? text.slice(licenseType.length) : '';
    if (/^\d+$/.test(licenseNumber) && licenseNumber.length === LicenseTypeLengthMap[licenseType]) {
      return { licenseType, licenseNumber };
    }
  }
  return undefined;
}
