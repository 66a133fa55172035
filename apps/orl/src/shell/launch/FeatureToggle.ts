import type { FeatureToggles } from '../providers';
import { fetchConfiguration } from './remoteConfiguration';

/** What the operator has switched on. */
export async function FeatureToggle(): Promise<FeatureToggles> {
  const { featureFlag, ...others } = await (await fetchConfiguration()).json();
  const { 'lcv2-project-photos-app-orl': lcv2ProjectPhotosAppOrl, ...flags } = featureFlag ?? {};
  return { ...others, featureFlag: { ...flags, lcv2ProjectPhotosAppOrl } };
}
