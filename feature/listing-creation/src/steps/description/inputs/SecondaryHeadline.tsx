import { useAtomValue } from 'jotai';
import { activeBrandTabAtom } from '../../../draft/description/brandTabs';
import { descriptionUIAtom } from '../../../draft/description/descriptionStep';
import { HeadlineInput } from './HeadlineInput';

export function SecondaryHeadline() {
  const { isCounterpartActive } = useAtomValue(activeBrandTabAtom);
  const { isSecondaryHeadlineVisible } = useAtomValue(descriptionUIAtom);
  if (!isSecondaryHeadlineVisible && !isCounterpartActive) return null;
  return <HeadlineInput isPrimary={false} isRequired={isCounterpartActive} />;
}
