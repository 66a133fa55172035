import { Colors } from '@orl/base/theme/Colors';

/** The tiers by which the names of packages tell what they are. */
const tiers = [
  { codes: ['starter', 'basic'], color: Colors.packageTierA },
  { codes: ['premium', 'gold'], color: Colors.packageTierB },
  { codes: ['platinum', 'signature'], color: Colors.packageTierC },
  { codes: ['elite'], color: Colors.packageTierD },
];

export function getSubscriptionTagStyle(packageName?: string | null) {
  const name = packageName?.toLowerCase() ?? '';
  const tier = tiers.find(({ codes }) => codes.some((code) => name.includes(code)));
  const color = tier?.color ?? Colors.packageTierA;
  return { backgroundColor: color, borderColor: color };
}
