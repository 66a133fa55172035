import { TitledSheet } from '@core/sheets/TitledSheet';
import { TextField } from '@tessel/text-field';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import { View } from 'react-native';
import { ModalFooter } from '../ModalFooter';
import { useTexts } from '../useTexts';
import { submitFeedbackActionAtom, submitFeedbackResultAtom } from './reportAtoms';
import { useAnnounce } from './useAnnounce';

const MESSAGE_HEIGHT = 100;
const empty = { subject: '', message: '' };

interface Props {
  isVisible: boolean;
  onClose: () => void;
}

/** What the agent has to say about the data. It is kept until it has arrived. */
export function FeedbackSheet({ isVisible, onClose }: Props) {
  const { spacing } = useTessel();
  const t = useTexts();
  const { isLoading, submitFeedback } = useFeedback();
  const [feedback, setFeedback] = useState(empty);
  const isComplete = Object.values(feedback).every((text) => text.trim());

  const submit = async () => {
    const hasArrived = await submitFeedback(feedback);
    // Unless the agent has gone on writing meanwhile.
    if (hasArrived) setFeedback((now) => (now === feedback ? empty : now));
    onClose(); // the banner beneath says how it went
  };

  const field = (name: keyof typeof empty) => ({
    value: feedback[name],
    onChangeText: (text: string) => setFeedback((before) => ({ ...before, [name]: text })),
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
    /** Resolves with whether the service has it. */
    async submitFeedback(feedback: { subject: string; message: string }) {
      const outcome = await submit(feedback);
      if (outcome) announce(outcome);
      return outcome?.status === 'success';
    },
  };
}
