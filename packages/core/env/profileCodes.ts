import { BuildProfile, type BuildProfileId } from './BuildProfile';

/** The market of a build, as the operator's services name it. */
export const marketOf = (profile: BuildProfileId) =>
  profile === BuildProfile.Orlenta ? BuildProfile.Malaysia : profile;

/** The brand of a build, as the operator's services name it. */
export const brandOf = (profile: BuildProfileId) =>
  profile === BuildProfile.Orlenta ? 'orl' : 'vd';

const marketplaces = { sg: 'vodi', my: 'vdmy', th: 'vdth' };

/** The market of a build, as the search services name it. */
export const marketplaceOf = (profile: BuildProfileId) => marketplaces[marketOf(profile)];
