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
