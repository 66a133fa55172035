/*
 * Lays out one summary item as a bordered card, with the icon first and the title, description and
 * optional button beside it. It holds no state: a press goes straight to the handler in the item,
 * which contentData fills in.
 */
import { Button } from '@tessel/button';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { StyleSheet, View } from 'react-native';
import type { SummaryItem } from './contentData';

/** One thing that a new listing has, or could have. */
export function SummaryCard({ item }: { item: SummaryItem }) {
  const { spacing } = useTessel();
  // contentData gives an empty buttonText for an active product and none for the general card;
  // either way the double negation below yields false and no button shows.
  const { id, title, description, icon: Icon, buttonText, onButtonPress } = item;
  return (
    <Surface
      {...injectViewId(id)}
      backgroundColor="fill/neutral/secondary"
      borderColor="border/active/secondary"
      borderWidth={1}
      borderRadius="medium"
      style={[styles.card, { gap: spacing('x3'), padding: spacing('x4') }]}
    >
      <Icon width={24} height={24} />
      <View style={[styles.texts, { gap: spacing('x1') }]}>
        <Text typography="label/m">{title}</Text>
        <Text typography="body/s">{description}</Text>
        {!!buttonText && (
          <Button small type="secondary" onPress={onButtonPress} style={styles.button}>
            <Button.Text>{buttonText}</Button.Text>
          </Button>
        )}
      </View>
    </Surface>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row' },
  texts: { flex: 1 },
  button: { alignSelf: 'flex-start', marginTop: 8 },
});
