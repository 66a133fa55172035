import { atom } from 'jotai';
import { nkvPackageAppEnabledAtom } from '../../base/parameterAtoms';
import { ListingCreationStateGroup } from '../entitlements/codes';
import { listingCreationEntitlementsAtom } from '../entitlements/listingCreationEntitlementsAtom';
import { ExcludeStateGroup } from './ProjectRepository';

/** The states that the agent's package leaves out, if any. */
export const excludeStateGroupAtom = atom((get) => {
  if (!get(nkvPackageAppEnabledAtom)) return undefined;
  const stateGroup = get(listingCreationEntitlementsAtom)?.features?.stateGroup;
  return stateGroup === ListingCreationStateGroup.Nkv ? ExcludeStateGroup.Kv : undefined;
});
