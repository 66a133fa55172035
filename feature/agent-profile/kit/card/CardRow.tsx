import { oncePerTheme, useTessel } from '@tessel/theme';
import { FlatList, type FlatListProps, StyleSheet } from 'react-native';

type Props<T> = Pick<FlatListProps<T>, 'renderItem' | 'testID'> & { data: T[] };

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    /** Cards slide out at the sides of the screen. */
    list: { marginHorizontal: -spacing('x4') },
    cards: { paddingHorizontal: spacing('x4'), paddingBottom: spacing('x1'), gap: spacing('x3') },
  }),
);

/** Cards side by side, from edge to edge of the screen. */
export function CardRow<T extends { id?: string | number }>(props: Props<T>) {
  const styles = stylesOf(useTessel());
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      initialNumToRender={10}
      maxToRenderPerBatch={10}
      windowSize={10}
      keyExtractor={({ id }, index) => (id ? String(id) : `idx-${index}`)}
      style={styles.list}
      contentContainerStyle={styles.cards}
      {...props}
    />
  );
}
