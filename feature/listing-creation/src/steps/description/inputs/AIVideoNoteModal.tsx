import { Modal } from '@tessel/modal';
import { Text } from '@tessel/text';
import { MIN_DESCRIPTION_CHARACTERS_FOR_AI_VIDEO } from '../../../data/media/limits';
import { useStepTexts } from '../../fields/useStepTexts';

interface Props {
  isVisible: boolean;
  toggle: (isVisible: boolean) => void;
}

/** Says what the description has to do with the video that AI makes of the photos. */
export function AIVideoNoteModal({ isVisible, toggle }: Props) {
  const t = useStepTexts();
  const close = () => toggle(false);
  return (
    <Modal isVisible={isVisible} position="center" onDismiss={close}>
      <Modal.Header>
        <Modal.Header.Title>{t('ai_video_note_title')}</Modal.Header.Title>
        <Modal.Header.Button onPress={close} />
      </Modal.Header>
      <Modal.Body>
        <Text typography="body/s">
          {t('ai_video_note_description', { characters: MIN_DESCRIPTION_CHARACTERS_FOR_AI_VIDEO })}
        </Text>
      </Modal.Body>
    </Modal>
  );
}
