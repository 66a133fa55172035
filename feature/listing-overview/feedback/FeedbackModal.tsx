import { TitledSheet } from '@core/sheets/TitledSheet';
import { useState } from 'react';
import { useLocalize } from '../useLocalize';
import { FeedbackForm } from './FeedbackForm';
import { useFeedback } from './useFeedback';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  onSent: () => void;
}

/** The sheet in which the agent rates the report. It stays open when sending has failed. */
export function FeedbackModal({ isVisible, onClose, onSent }: Props) {
  const { formatMessage } = useLocalize();
  const { loading, submitFeedback } = useFeedback();
  const [hasFailed, setFailed] = useState(false);

  const send = async (value: string, comment: string) => {
    setFailed(false);
    try {
      await submitFeedback(value, comment);
      onSent();
    } catch {
      setFailed(true);
    }
  };

  return (
    <TitledSheet
      isVisible={isVisible}
      title={formatMessage({ id: 'feedback_modal.title' })}
      onDismiss={() => {
        setFailed(false);
        onClose();
      }}
    >
      <FeedbackForm isSending={loading} hasFailed={hasFailed} onSubmit={send} />
    </TitledSheet>
  );
}
