/** The packages that agents can take today. */
export const AccountRuleCode = {
  Lite: 'LITE',
  Standard: 'STANDARD',
  Advanced: 'ADVANCED',
  Premium: 'PREMIUM',
  Team: 'TEAM',
  Corporate: 'CORP',
} as const;

const codes: readonly string[] = Object.values(AccountRuleCode);

export const validateAccountRuleCode = (code?: string | null) =>
  Boolean(code) && codes.includes(code ?? '');

/** The packages whose agents may buy credits in the app; a market without a list allows all. */
const allowedPackages: Record<string, readonly string[] | undefined> = {
  sg: [
    ...Object.values(AccountRuleCode),
    // Packages that are no longer sold but still run.
    'LITE_2023',
    'STANDARD_2023',
    'ADVANCED_2023',
    'PREMIUM_2023',
    'TEAM_2023',
    'CORP_2023',
  ],
};

export const isInAppPurchaseEnabled = (code: string | null | undefined, market: string) =>
  Boolean(code) && (allowedPackages[market]?.includes(code ?? '') ?? true);
