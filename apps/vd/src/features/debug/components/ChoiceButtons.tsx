import { Button } from '@vd/kit/Button';
import { Text } from '@vd/kit/text/Text';
import { StyleSheet, View } from 'react-native';

interface Props<Choice> {
  caption: string;
  choices: readonly Choice[];
  chosen?: string;
  onChoose: (choice: Choice) => void;
  idOf?: (choice: Choice) => string;
}

/** One small button for each choice; the chosen one has a border alone. */
export const ChoiceButtons = <Choice extends string>({
  caption,
  choices,
  chosen,
  onChoose,
  idOf,
}: Props<Choice>) => (
  <View style={styles.block}>
    <Text type="captionTiny">{caption}</Text>
    <View style={styles.row}>
      {choices.map((choice) => (
        <Button
          key={choice}
          id={idOf?.(choice)}
          type={choice === chosen ? Button.types.Bordered : Button.types.Primary}
          title={{ name: choice }}
          onPress={() => onChoose(choice)}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
