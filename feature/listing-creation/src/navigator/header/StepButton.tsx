import { useTranslate } from '@core/i18n';
import { IconButton } from '@tessel/button';
import { BulletListOutline } from '@tessel/icons';
import { useAtom, useAtomValue } from 'jotai';
import { Screen } from '../../core/Screen';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { currentScreenAtom, progressPanelVisibilityAtom } from '../../steps/frame/flowAtoms';

/** Opens the list of the steps. A save leads on by itself, and would take the agent away again. */
export function StepButton() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const [isVisible, setVisible] = useAtom(progressPanelVisibilityAtom);
  const isSaving = useAtomValue(currentScreenAtom) === Screen.SaveListing;
  return (
    <IconButton
      type="tertiary"
      testID="test-step-button"
      aria-label={t('your_progress')}
      disabled={isSaving}
      onPress={() => setVisible(!isVisible)}
    >
      <BulletListOutline />
    </IconButton>
  );
}
