import { Text } from '@tessel/text';
import { Button } from '@vd/kit/Button';
import { ConfirmationModal } from '@vd/kit/ConfirmationModal';
import { useState } from 'react';

const texts = { body: 'You will hear no more of new listings in Marina Bay.' };

export function Deletion() {
  const [isVisible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <>
      <Button title={{ name: 'Delete' }} onPress={() => setVisible(true)} />
      <ConfirmationModal
        isVisible={isVisible}
        title="Delete this watchlist?"
        primaryLabel="Delete it"
        onPressPrimary={close}
        secondaryLabel="Keep it"
        onPressSecondary={close}
        onClosePress={close}
      >
        <Text typography="body/s">{texts.body}</Text>
      </ConfirmationModal>
    </>
  );
}
