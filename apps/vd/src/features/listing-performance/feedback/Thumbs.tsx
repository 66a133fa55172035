import { IconButton } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { ThumbsDownFill, ThumbsDownOutline, ThumbsUpFill, ThumbsUpOutline } from '@tessel/icons';
import { injectViewId } from '@vd/kit/test-ids';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet, View } from 'react-native';
import { FeedbackRating } from '../store/performanceCodes';

const thumbs = [
  { rating: FeedbackRating.Positive, icon: ThumbsUpOutline, chosenIcon: ThumbsUpFill },
  { rating: FeedbackRating.Negative, icon: ThumbsDownOutline, chosenIcon: ThumbsDownFill },
];

interface ThumbsProps {
  chosen?: FeedbackRating;
  onPress: (rating: FeedbackRating) => void;
}

/** The two answers to whether something helps. */
export function Thumbs({ chosen, onPress }: ThumbsProps) {
  const { formatMessage } = useLocalize();
  return (
    <View style={styles.row}>
      {thumbs.map(({ rating, icon, chosenIcon }) => (
        <IconButton
          key={rating}
          aria-label={formatMessage({ id: `lpi.feedback_modal.${rating}` })}
          aria-selected={rating === chosen}
          onPress={() => onPress(rating)}
          style={styles.thumb}
          {...injectViewId(`lpi-feedback-${rating}`)}
        >
          <Icon
            icon={rating === chosen ? chosenIcon : icon}
            color={rating === chosen ? 'icon/active/primary' : 'icon/active/secondary'}
          />
        </IconButton>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  thumb: { width: 44, height: 44 },
});
