import { BuildProfile, type BuildProfileId } from '@core/env';
import { malaysia } from './markets/malaysia';
import { orlenta } from './markets/orlenta';
import { singapore } from './markets/singapore';
import { thailand } from './markets/thailand';

/** The path of a listing's preview on the web site of the portal it is for: "orl" or any other. */
export function getPreviewUrl(buildProfile?: BuildProfileId, marketplace?: string) {
  const malaysian = marketplace === 'orl' ? orlenta : malaysia;
  const markets = {
    [BuildProfile.Orlenta]: malaysian,
    [BuildProfile.Malaysia]: malaysian,
    [BuildProfile.Singapore]: singapore,
    [BuildProfile.Thailand]: thailand,
  };
  return (markets[buildProfile ?? BuildProfile.Singapore] ?? singapore).previewUrl;
}
