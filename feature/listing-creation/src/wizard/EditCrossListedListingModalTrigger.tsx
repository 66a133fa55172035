import { useTranslate } from '@core/i18n';
import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { editCrossListedListingModalAtom } from '../draft/listingAtoms';
import { TesselCompactModal } from '../kit';
import { ListingCreationTranslation } from '../ListingCreationTranslation';

/** Tells an agent who edits a listing that the changes show on the other portal, too. */
export function EditCrossListedListingModalTrigger() {
  const { shouldShowModal } = useAtomValue(editCrossListedListingModalAtom);
  const [isClosed, setClosed] = useState(false);
  useEffect(() => {
    if (!shouldShowModal) setClosed(false);
  }, [shouldShowModal]);
  return (
    <EditCrossListedListingModal
      isVisible={shouldShowModal && !isClosed}
      onClose={() => setClosed(true)}
    />
  );
}

function EditCrossListedListingModal({
  isVisible,
  onClose,
}: {
  isVisible: boolean;
  onClose: () => void;
}) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const { market } = useAtomValue(editCrossListedListingModalAtom);
  return (
    <TesselCompactModal
      isVisible={isVisible}
      headline={t('editCrossListedListingModal_title', { market })}
      onClose={onClose}
    >
      <TesselCompactModal.Body style={{ gap: spacing('x3') }}>
        <Text typography="body/s" color="text/active/secondary">
          {t('editCrossListedListingModal_description', { market })}
        </Text>
        <Button onPress={onClose}>
          <Button.Text>{t('editCrossListedListingModal_primaryButton')}</Button.Text>
        </Button>
      </TesselCompactModal.Body>
    </TesselCompactModal>
  );
}
