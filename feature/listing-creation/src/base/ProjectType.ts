/** A project was picked from the project database, or its name was typed. */
export const ProjectType = { Verified: 'verified', Unverified: 'unverified' } as const;
export type ProjectType = (typeof ProjectType)[keyof typeof ProjectType];
