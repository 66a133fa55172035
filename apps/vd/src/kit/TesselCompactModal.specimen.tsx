import { Text } from '@tessel/text';
import { Button } from '@vd/kit/Button';
import { TesselCompactModal } from '@vd/kit/TesselCompactModal';
import { useState } from 'react';

const texts = {
  body: 'Your photos are kept for this listing. You can add them again at any time.',
};

export function Question() {
  const [isVisible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <>
      <Button title={{ name: 'Remove the photos' }} onPress={() => setVisible(true)} />
      <TesselCompactModal
        isVisible={isVisible}
        headline="Remove all photos?"
        onClose={close}
        onBackdropPress={close}
        dataAutomationId="question"
      >
        <TesselCompactModal.Body>
          <Text typography="body/s">{texts.body}</Text>
        </TesselCompactModal.Body>
        <TesselCompactModal.Footer
          primaryLabel="Remove"
          onPressPrimary={close}
          secondaryLabel="Keep"
          onPressSecondary={close}
        />
      </TesselCompactModal>
    </>
  );
}
