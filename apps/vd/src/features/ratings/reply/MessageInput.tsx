import { Input } from '@vd/kit/input';
import { Text } from '@vd/kit/text';
import { useTheme } from '@vd/shell/theme';

const MAX_LENGTH = 200;

interface Props {
  value: string;
  onChangeText: (text: string) => void;
  label?: string;
  guidanceText?: string;
}

/** Where the agent writes to a client or to the operator. */
export function MessageInput({ value, onChangeText, label = '', guidanceText = '' }: Props) {
  const { agentRatingReviewMessageInput: styles } = useTheme();
  return (
    <>
      <Text id="agent-rating-review-reply-title" type={Text.types.BodyRegular2}>
        {guidanceText}
      </Text>
      <Input
        id="agent-rating-review-reply-input"
        label={label}
        value={value}
        multiline
        allowFontScaling
        maxLength={MAX_LENGTH}
        submitBehavior="blurAndSubmit"
        style={styles.input}
        onChangeText={onChangeText}
      />
      <Text type={Text.types.Caption} style={styles.counter}>
        {`${value.length}/${MAX_LENGTH}`}
      </Text>
    </>
  );
}
