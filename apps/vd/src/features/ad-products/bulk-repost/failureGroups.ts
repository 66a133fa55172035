const titleOf = (code: number) => `listings.repost_failure_${code}_title`;
const descriptionOf = (code: number) => `listings.repost_failure_${code}_description`;

const codes = [
  4005, 10_001, 10_002, 10_003, 10_004, 10_005, 10_006, 10_007, 10_008, 10_009, 10_010, 10_011,
];
const describedCodes = [10_002, 10_003, 10_004, 10_006, 10_007];

const byCode = (known: number[], textOf: (code: number) => string) =>
  Object.fromEntries(known.map((code): [string, string | undefined] => [`${code}`, textOf(code)]));

/** The texts about listings that were not reposted, by the service's reason. */
export const FAILURE_GROUP_TITLES_MAP = byCode(codes, titleOf);
export const FAILURE_GROUP_DESCRIPTIONS_MAP = byCode(describedCodes, descriptionOf);
