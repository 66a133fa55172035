/** Under this name the feature reports everything that an agent does in it. */
export const AGENT_PROFILE_CATEGORY = 'agent_profile_page';
