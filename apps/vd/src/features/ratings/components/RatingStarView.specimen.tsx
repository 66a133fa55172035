import { StyleSheet, View } from 'react-native';
import { RatingStarView } from './RatingStarView';

export const Ratings = () => (
  <View style={styles.column}>
    <RatingStarView rating={4.75} starSize={10} leftSpacing={7} />
    <RatingStarView rating={3.4} leftSpacing={12} subText="Good" />
    <RatingStarView leftSpacing={12} />
  </View>
);

const styles = StyleSheet.create({ column: { gap: 12 } });
