import { Modal } from '@tessel/modal';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { descriptionUIAtom } from '../../../fields/description/descriptionStep';
import { useStepTexts } from '../../fields/useStepTexts';

interface Props {
  isVisible: boolean;
  toggle: (isVisible: boolean) => void;
}

/** Says how long a description has to be, and why. */
export function DescriptionWordCountModal({ isVisible, toggle }: Props) {
  const t = useStepTexts();
  const { spacing } = useTessel();
  const { descriptionMinWordCount: count } = useAtomValue(descriptionUIAtom);
  const close = () => toggle(false);
  return (
    <Modal isVisible={isVisible} position="center" onDismiss={close}>
      <Modal.Header>
        <Modal.Header.Title>
          {t('description_word_count_modal_title', { count })}
        </Modal.Header.Title>
        <Modal.Header.Button onPress={close} />
      </Modal.Header>
      <Modal.Body style={{ gap: spacing('x3') }}>
        <Text typography="body/s">{t('description_word_count_modal_description')}</Text>
        <Text typography="label/m">{t('requirement')}</Text>
        <Text typography="body/s">{t('word_count_requirement', { count })}</Text>
      </Modal.Body>
    </Modal>
  );
}
