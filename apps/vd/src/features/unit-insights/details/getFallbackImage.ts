import noCondo from '@vd/artwork/packed/noCondo.svg';
import noHDBFound from '@vd/artwork/packed/noHDBFound.svg';
import noLandFound from '@vd/artwork/packed/noLandFound.svg';
import { PropertyTypeGroup } from '../store/transactionCodes';

/** Stands for the photo of a property that has none. */
export function getFallbackImage(group?: string) {
  if (!group) return '';
  if (group === PropertyTypeGroup.Landed) return noLandFound;
  return group === PropertyTypeGroup.Hdb ? noHDBFound : noCondo;
}
