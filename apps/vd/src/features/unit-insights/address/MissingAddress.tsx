import { useLeaveGuard } from '@core/questions';
import { Modal } from '@platform/modal';
import { Alert } from '@tessel/alert';
import { Button } from '@tessel/button';
import { Image } from '@tessel/image';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { TextField } from '@tessel/text-field';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import thumbsUpBanner from '@vd/kit/artwork/packed/thumbsUpBanner.svg';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFeedbackSubmission } from '../components/useFeedbackSubmission';
import { useProjectDetails } from '../details/useProjectDetails';

/** Lets the agent tell the operator of a unit that is not in the lists. */
export const MissingAddress = observer(({ chosen }: { chosen: readonly string[] }) => {
  const { projectId, projectName } = useProjectDetails();
  const { submitFeedback, loading, error, success, clearError, clearSuccess } =
    useFeedbackSubmission();
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  const [isOpen, setOpen] = useState(false);
  const [address, setAddress] = useState('');
  useLeaveGuard(!!address.trim() && !success);

  if (!isOpen) {
    return (
      <Button type="link" small onPress={() => setOpen(true)}>
        <Button.Text>{formatMessage({ id: 'unit_insights.missing_address.link' })}</Button.Text>
      </Button>
    );
  }

  const close = () => {
    setOpen(false);
    setAddress('');
    clearSuccess();
  };
  return (
    <View style={{ gap: spacing('x3') }}>
      <TextField disabled={loading}>
        <TextField.TitleLayout>
          <TextField.TitleLayout.Title>
            {formatMessage({ id: 'unit_insights.missing_address.question' })}
          </TextField.TitleLayout.Title>
        </TextField.TitleLayout>
        <TextField.InputLayout>
          <TextField.InputLayout.Input value={address} onChangeText={setAddress} />
        </TextField.InputLayout>
      </TextField>
      {error && (
        <FeedbackErrorAlert
          titleTranslationId={'unit_insights.missing_address.failed'}
          descriptionTranslationId={'unit_insights.missing_address.failed_note'}
          onClose={clearError}
        />
      )}
      <Button
        type="secondary"
        loading={loading}
        disabled={!address.trim()}
        onPress={() => submitFeedback(address.trim(), { projectId, projectName, chosen })}
      >
        <Button.Text>{formatMessage({ id: 'unit_insights.missing_address.send' })}</Button.Text>
      </Button>
      <Modal visible={success} animationType="slide" onRequestClose={close}>
        <View style={styles.page}>
          <FeedbackSuccessView
            titleTranslationId={'unit_insights.missing_address.sent'}
            descriptionTranslationId={'unit_insights.missing_address.sent_note'}
            onClose={close}
          />
        </View>
      </Modal>
    </View>
  );
});
MissingAddress.displayName = 'MissingAddress';

const styles = StyleSheet.create({ page: { flex: 1 } });

/** Thanks the agent on a page of its own. */
function FeedbackSuccessView({
  titleTranslationId,
  descriptionTranslationId,
  onClose,
}: FeedbackOutcomeProps) {
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  return (
    <Surface backgroundColor="surface" style={feedbackSuccessViewStyles.page}>
      <View
        style={[feedbackSuccessViewStyles.thanks, { gap: spacing('x3'), padding: spacing('x6') }]}
      >
        <Image
          source={thumbsUpBanner}
          alt="Thumbs Up Banner"
          contentFit="contain"
          style={feedbackSuccessViewStyles.picture}
        />
        <Text typography="label/l" style={feedbackSuccessViewStyles.text}>
          {formatMessage({ id: titleTranslationId })}
        </Text>
        <Text typography="body/xs" style={feedbackSuccessViewStyles.text}>
          {formatMessage({ id: descriptionTranslationId })}
        </Text>
      </View>
      <Surface
        elevation="soft/up/large"
        style={{ padding: spacing('x4'), paddingBottom: spacing('x4') + bottom }}
      >
        <Button onPress={onClose}>
          <Button.Text>{formatMessage({ id: 'common.done' })}</Button.Text>
        </Button>
      </Surface>
    </Surface>
  );
}

const feedbackSuccessViewStyles = StyleSheet.create({
  page: { flex: 1 },
  thanks: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: 180 },
  text: { textAlign: 'center' },
});

interface FeedbackOutcomeProps {
  titleTranslationId: string;
  descriptionTranslationId: string;
  onClose: () => void;
}

function FeedbackErrorAlert({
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
