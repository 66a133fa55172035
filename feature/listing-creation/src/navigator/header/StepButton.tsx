import { useTranslate } from '@core/i18n';
import { IconButton } from '@tessel/button';
import { BulletListOutline } from '@tessel/icons';
import { useAtom } from 'jotai';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { progressPanelVisibilityAtom } from '../../steps/frame/flowAtoms';

/** Opens the list of the steps. */
export function StepButton() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const [isVisible, setVisible] = useAtom(progressPanelVisibilityAtom);
  return (
    <IconButton
      type="tertiary"
      testID="test-step-button"
      aria-label={t('your_progress')}
      onPress={() => setVisible(!isVisible)}
    >
      <BulletListOutline />
    </IconButton>
  );
}
