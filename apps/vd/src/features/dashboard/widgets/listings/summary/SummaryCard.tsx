import { Surface, type SurfacePressableProps } from '@tessel/surface';
import { StyleSheet } from 'react-native';
import { CARD_HEIGHT, CARD_WIDTH } from './cardSizes';

/** A card of the row, to be pressed. */
export const SummaryCard = (
  card: Pick<SurfacePressableProps, 'children' | 'onPress' | 'testID'>,
) => (
  <Surface.Pressable
    backgroundColor="fill/neutral/secondary"
    borderColor="border/active/secondary"
    borderWidth={1}
    borderRadius="large"
    style={styles.card}
    {...card}
  />
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    padding: 16,
  },
});
