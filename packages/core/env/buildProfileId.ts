/** The container's token of the running build profile. */
export const buildProfileId = Symbol('buildProfileId');
