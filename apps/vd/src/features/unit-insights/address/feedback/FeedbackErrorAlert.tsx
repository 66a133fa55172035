import { Alert } from '@tessel/alert';
import { useLocalize } from '@vd/shell/locale';

export interface FeedbackOutcomeProps {
  titleTranslationId: string;
  descriptionTranslationId: string;
  onClose: () => void;
}

export function FeedbackErrorAlert({
  titleTranslationId,
  descriptionTranslationId,
  onClose,
}: FeedbackOutcomeProps) {
  const { formatMessage } = useLocalize();
  return (
    <Alert color="red">
      <Alert.Layout>
        <Alert.Layout.Title>{formatMessage({ id: titleTranslationId })}</Alert.Layout.Title>
        <Alert.Layout.BodyText>
          {formatMessage({ id: descriptionTranslationId })}
        </Alert.Layout.BodyText>
      </Alert.Layout>
      <Alert.CloseButton onPress={onClose} />
    </Alert>
  );
}
