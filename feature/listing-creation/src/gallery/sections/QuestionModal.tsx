import { useTranslate } from '@core/i18n';
import { useSetAtom } from 'jotai';
import type { MediaSection } from '../../data/media/codes';
import { MAX_CAPTION_LENGTH } from '../../data/media/limits';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { TextModal } from '../modals/TextModal';
import { sendAppealAtom, updateCaptionAtom } from './mediaHandlers';
import type { Question } from './useMediumActions';

interface Props {
  question?: Question;
  section: MediaSection;
  onClose: () => void;
}

/** Asks for the caption of a medium, or why its suspension is wrong. */
export function QuestionModal({ question, section, onClose }: Props) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const handleCaptionUpdate = useSetAtom(updateCaptionAtom);
  const sendAppeal = useSetAtom(sendAppealAtom);
  if (!question) return null;

  const { kind, medium } = question;
  return kind === 'caption' ? (
    <TextModal
      headline={t('caption_heading')}
      label={t('caption_label')}
      text={medium.caption ?? ''}
      maxLength={MAX_CAPTION_LENGTH}
      action={t('caption_save')}
      onSubmit={(caption) => handleCaptionUpdate(medium, caption, section)}
      onClose={onClose}
    />
  ) : (
    <TextModal
      headline={t('appeal_heading')}
      label={t('appeal_label')}
      maxLength={200}
      action={t('appeal_send')}
      onSubmit={(reason) => sendAppeal(medium, reason)}
      onClose={onClose}
    />
  );
}
