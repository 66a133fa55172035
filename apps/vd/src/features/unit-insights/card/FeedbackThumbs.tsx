import { RoundButton } from '@tessel/button';
import { ThumbsDownOutline, ThumbsUpOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet, View } from 'react-native';
import { CardBackgroundType, FeedbackType } from '../store/presentation';

interface Props {
  question: string;
  background: CardBackgroundType;
  isDisabled: boolean;
  onAnswer: (answer: FeedbackType) => void;
}

const thumbs = [
  { answer: FeedbackType.Like, label: 'unit_insights.feedback.right', Picture: ThumbsUpOutline },
  {
    answer: FeedbackType.Dislike,
    label: 'unit_insights.feedback.wrong',
    Picture: ThumbsDownOutline,
  },
];

/** A question that is answered by a thumb. */
export function FeedbackThumbs({ question, background, isDisabled, onAnswer }: Props) {
  const { formatMessage } = useLocalize();
  const { color, spacing } = useTessel();
  const isWhite = background === CardBackgroundType.White;
  const backgroundColor = color(isWhite ? 'fill/neutral/secondary' : 'fill/neutral/primary');
  return (
    <View style={[styles.row, { gap: spacing('x3') }]}>
      <Text typography="body/xs" style={styles.question}>
        {question}
      </Text>
      {thumbs.map(({ answer, label, Picture }) => (
        <RoundButton
          key={answer}
          small
          hitSlop={4}
          disabled={isDisabled}
          aria-label={formatMessage({ id: label })}
          onPress={() => onAnswer(answer)}
          style={[styles.round, { backgroundColor }]}
        >
          <Picture />
        </RoundButton>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  question: { flex: 1 },
  round: { borderRadius: 999, boxShadow: '0 1px 3px rgba(0, 0, 0, 0.16)' },
});
