import { TitledSheet } from '@core/sheets/TitledSheet';
import { TextField } from '@tessel/text-field';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { View } from 'react-native';
import { ModalFooter } from '../ModalFooter';
import { useTexts } from '../useTexts';
import { feedbackAtom, submitFeedbackActionAtom, submitFeedbackResultAtom } from './reportAtoms';
import { useAnnounce } from './useAnnounce';

const MESSAGE_HEIGHT = 100;

interface Props {
  isVisible: boolean;
  onClose: () => void;
}

export function FeedbackSheet({ isVisible, onClose }: Props) {
  const { spacing } = useTessel();
  const t = useTexts();
  const { isLoading, submitFeedback } = useFeedback();
  const [feedback, setFeedback] = useAtom(feedbackAtom);
  const isComplete = Object.values(feedback).every((text) => text.trim());

  const submit = async () => {
    await submitFeedback(feedback);
    onClose(); // the banner beneath says how it went
  };

  const field = (name: keyof typeof feedback) => ({
    value: feedback[name],
    onChangeText: (text: string) => setFeedback({ ...feedback, [name]: text }),
    placeholder: t(`feedback.${name}Placeholder`),
    'aria-label': t(`feedback.${name}`),
  });

  return (
    <TitledSheet isVisible={isVisible} title={t('feedback.title')} onDismiss={onClose}>
      <View style={{ gap: spacing('x6'), padding: spacing('x4') }}>
        <TextField>
          <TextField.TitleLayout>
            <TextField.TitleLayout.Title>{t('feedback.subject')}</TextField.TitleLayout.Title>
          </TextField.TitleLayout>
          <TextField.InputLayout>
            <TextField.InputLayout.Input {...field('subject')} />
          </TextField.InputLayout>
        </TextField>
        <TextField>
          <TextField.TitleLayout>
            <TextField.TitleLayout.Title>{t('feedback.message')}</TextField.TitleLayout.Title>
          </TextField.TitleLayout>
          <TextField.InputLayout>
            <TextField.InputLayout.Input
              {...field('message')}
              multiline
              style={{ height: MESSAGE_HEIGHT, textAlignVertical: 'top' }}
            />
          </TextField.InputLayout>
        </TextField>
      </View>
      <ModalFooter
        secondary={{ label: t('feedback.cancel'), onPress: onClose }}
        primary={{
          label: t('feedback.submit'),
          onPress: submit,
          disabled: !isComplete,
          loading: isLoading,
        }}
      />
    </TitledSheet>
  );
}

function useFeedback() {
  const announce = useAnnounce('feedbackSubmission');
  const submit = useSetAtom(submitFeedbackActionAtom);
  return {
    isLoading: useAtomValue(submitFeedbackResultAtom)?.status === 'loading',
    async submitFeedback(feedback: { subject: string; message: string }) {
      const outcome = await submit(feedback);
      if (outcome) announce(outcome);
    },
  };
}
