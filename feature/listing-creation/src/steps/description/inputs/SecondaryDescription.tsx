import { useAtomValue } from 'jotai';
import { activeBrandTabAtom } from '../../../fields/description/brandTabs';
import { descriptionUIAtom } from '../../../fields/description/descriptionStep';
import { DescriptionInput } from './DescriptionInput';

export function SecondaryDescription() {
  const { isCounterpartActive } = useAtomValue(activeBrandTabAtom);
  const { isSecondaryDescriptionVisible } = useAtomValue(descriptionUIAtom);
  if (!isSecondaryDescriptionVisible && !isCounterpartActive) return null;
  return <DescriptionInput isPrimary={false} isRequired={isCounterpartActive} />;
}
