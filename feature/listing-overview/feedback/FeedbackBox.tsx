/*
 * Draws a card with a question and a button, and leaves it to the parent what a press opens.
 */
import { Button } from '@tessel/button';
import { Card } from '@tessel/card';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '../useLocalize';

/** Stands among the listings and asks how the agent finds the report. */
export function FeedbackBox({ onPress }: { onPress: () => void }) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  // The card is not accessible as a whole because a screen reader would then take it as one
  // element and not reach the button inside it.
  return (
    <Card
      variant="secondary"
      accessible={false}
      style={{ marginHorizontal: spacing('x4'), marginBottom: spacing('x3'), gap: spacing('x2') }}
    >
      <Card.Title>{formatMessage({ id: 'feedback.title' })}</Card.Title>
      <Card.Text>{formatMessage({ id: 'feedback.question' })}</Card.Text>
      <Button small type="secondary" onPress={onPress} style={{ alignSelf: 'flex-start' }}>
        <Button.Text>{formatMessage({ id: 'feedback_modal.share_thoughts' })}</Button.Text>
      </Button>
    </Card>
  );
}
