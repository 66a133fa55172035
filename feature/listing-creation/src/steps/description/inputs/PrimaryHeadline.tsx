import { useAtomValue } from 'jotai';
import { activeBrandTabAtom } from '../../../draft/description/brandTabs';
import { HeadlineInput } from './HeadlineInput';

export const PrimaryHeadline = () =>
  useAtomValue(activeBrandTabAtom).isCounterpartActive ? null : <HeadlineInput />;
