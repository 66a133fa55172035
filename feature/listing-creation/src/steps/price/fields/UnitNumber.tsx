import { useAtomValue } from 'jotai';
import { FloorAndUnit } from '../../../kit/fields/FloorAndUnit';
import { priceUIAtom } from '../state/priceUIAtom';

/** The insights are those of one unit. */
export const UnitNumber = () =>
  useAtomValue(priceUIAtom).isUnitNumberVisible ? <FloorAndUnit /> : null;
