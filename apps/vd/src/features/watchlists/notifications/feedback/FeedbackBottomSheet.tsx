import { TextField } from '@tessel/text-field';
import { BottomModalView } from '@vd/kit/bottom-modal';
import { BottomShelf } from '@vd/kit/bottom-shelf';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet } from 'react-native';
import { FEEDBACK_TEXT_LIMIT } from './useFeedbackState';

interface Props {
  isVisible: boolean;
  text: string;
  onChangeText: (text: string) => void;
  /** Without a comment. */
  onClose: () => void;
  onSubmit: () => void;
}

/** Takes a comment on the agent's opinion. */
export function FeedbackBottomSheet({ isVisible, text, onChangeText, onClose, onSubmit }: Props) {
  const { formatMessage } = useLocalize();
  return (
    <BottomModalView
      isVisible={isVisible}
      title={formatMessage({ id: 'trendwell.feedback.title' })}
      onClosePress={onClose}
      onDismiss={onClose}
      onBackButtonPress={onClose}
    >
      <TextField maxLength={FEEDBACK_TEXT_LIMIT} currentLength={text.length}>
        <TextField.InputLayout>
          <TextField.InputLayout.Input
            multiline
            numberOfLines={4}
            aria-label={formatMessage({ id: 'trendwell.feedback.title' })}
            placeholder={formatMessage({ id: 'trendwell.feedback.placeholder' })}
            value={text}
            onChangeText={onChangeText}
          />
        </TextField.InputLayout>
        <TextField.HelperLayout>
          <TextField.HelperLayout.Counter />
        </TextField.HelperLayout>
      </TextField>
      <BottomShelf
        id="trendwell-feedback"
        secondaryLabel={formatMessage({ id: 'common.skip' })}
        onPressSecondary={onClose}
        primaryLabel={formatMessage({ id: 'common.submit' })}
        onPressPrimary={onSubmit}
        style={styles.shelf}
      />
    </BottomModalView>
  );
}

const styles = StyleSheet.create({ shelf: { margin: -16, marginTop: 16 } });
