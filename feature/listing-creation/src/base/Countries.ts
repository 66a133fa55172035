export const Countries = { My: 'my', Sg: 'sg', Th: 'th' } as const;
export type Countries = (typeof Countries)[keyof typeof Countries];
