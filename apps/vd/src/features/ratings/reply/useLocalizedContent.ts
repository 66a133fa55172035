import { useLocalize } from '@vd/shell/locale';
import type { MessageType } from '../reviewStatuses';

/** The texts of the screen. `isSubmitted` is missing until the first try has ended. */
export function useLocalizedContent(isSubmitted: boolean | undefined, type: MessageType) {
  const { formatMessage } = useLocalize();
  const text = (id: string) => formatMessage({ id: `agent_rating_review.${id}` });
  const outcome = `${type}.${isSubmitted ? 'submitted' : 'no_submitted'}`;

  return {
    buttonTitle:
      isSubmitted === undefined
        ? formatMessage({ id: 'common.submit' })
        : text(isSubmitted ? 'back_to_review' : `${type}.submit_reply_again`),
    inputLabel: text(`${type}.input_label`),
    guidanceText: text(`${type}.guidance_text`),
    submissionStatusTitle: text(`${outcome}.title`),
    submissionStatusDescription: text(`${outcome}.desc`),
  };
}
