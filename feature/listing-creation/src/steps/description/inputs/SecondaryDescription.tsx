import { useAtomValue } from 'jotai';
import { activeBrandTabAtom } from '../../../draft/description/brandTabs';
import { descriptionUIAtom } from '../../../draft/description/descriptionStep';
import { DescriptionInput } from './DescriptionInput';

export function SecondaryDescription() {
  const { isCounterpartActive } = useAtomValue(activeBrandTabAtom);
  const { isSecondaryDescriptionVisible } = useAtomValue(descriptionUIAtom);
  if (!isSecondaryDescriptionVisible && !isCounterpartActive) return null;
  return <DescriptionInput isPrimary={false} isRequired={isCounterpartActive} />;
}
