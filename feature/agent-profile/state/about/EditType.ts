/** What the agent came to edit about themselves. */
export const EditType = {
  AllInfo: 'all-info',
  Description: 'description',
  Language: 'language',
  SocialLinks: 'social-links',
} as const;
export type EditType = (typeof EditType)[keyof typeof EditType];
