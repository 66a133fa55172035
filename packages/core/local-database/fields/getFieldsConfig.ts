import { BuildProfile, type BuildProfileId } from '@core/env';
import { malaysia } from './markets/malaysia';
import { orlenta } from './markets/orlenta';
import { singapore } from './markets/singapore';
import { thailand } from './markets/thailand';

const markets = {
  [BuildProfile.Orlenta]: orlenta,
  [BuildProfile.Malaysia]: malaysia,
  [BuildProfile.Singapore]: singapore,
  [BuildProfile.Thailand]: thailand,
};

/** The fields of a listing in the market of this build, and when each applies. */
export const getFieldsConfig = (buildProfile?: BuildProfileId) =>
  (markets[buildProfile ?? BuildProfile.Malaysia] ?? malaysia).fieldsConfig;
