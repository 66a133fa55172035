import { Divider } from '@tessel/divider';
import { RadioGroup } from '@tessel/selection';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { FeaturedReviewItem, type ReviewItem } from './FeaturedReviewItem';

interface Props extends Omit<FlatListProps<ReviewItem>, 'data' | 'renderItem'> {
  /** The position of the chosen review. */
  value?: number;
  onValueChange: (position: number) => void;
  data?: ReviewItem[];
  isLoading?: boolean;
}

/** Reviews of which one is chosen. */
export function SelectFeaturedReview({
  value,
  onValueChange,
  data = [],
  isLoading = false,
  ...list
}: Props) {
  const gap = useTessel().spacing('x5');
  const translate = useAgentsTranslation();
  return (
    <RadioGroup value={value} onValueChange={onValueChange}>
      <FlatList
        {...list}
        data={data}
        extraData={value}
        keyExtractor={({ id }) => String(id)}
        ItemSeparatorComponent={() => <Divider style={{ marginVertical: gap / 2 }} />}
        ListEmptyComponent={
          isLoading ? null : (
            <View style={styles.centre}>
              <Text typography="body/s">{translate('edit_featured_review_empty')}</Text>
            </View>
          )
        }
        renderItem={({ item: review, index }) => (
          <RadioGroup.Radio value={index} style={styles.radio} aria-label={review.title}>
            <FeaturedReviewItem {...review} style={styles.review} />
          </RadioGroup.Radio>
        )}
      />
    </RadioGroup>
  );
}

const styles = StyleSheet.create({
  centre: { alignItems: 'center', padding: 32 },
  radio: { paddingHorizontal: 0 },
  review: { flex: 1 },
});
