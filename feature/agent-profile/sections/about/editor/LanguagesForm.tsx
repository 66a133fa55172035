import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { CrossedSmallDeleteRemoveOutline, PlusAddSmallOutline } from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { Pressable, StyleSheet, View } from 'react-native';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import type { LanguageItem } from '../state/selectedLanguagesAtoms';

interface Props {
  languages: LanguageItem[];
  deleteLanguage: (id: LanguageItem['id']) => void;
  onAddLanguage: () => void;
}

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    form: { gap: spacing('x3') },
    chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing('x2') },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing('x1'),
      paddingVertical: spacing('x2', 1),
      paddingHorizontal: spacing('x3', 1),
    },
    start: { alignSelf: 'flex-start' },
  }),
);

/** The languages that the agent speaks. */
export function LanguagesForm({ languages, deleteLanguage, onAddLanguage }: Props) {
  const tessel = useTessel();
  const styles = stylesOf(tessel);
  const translate = useAgentsTranslation();
  const { remove } = useLabels();
  return (
    <View style={styles.form}>
      <Text typography="label/s">{translate('languages')}</Text>
      {languages.length > 0 && (
        <View style={styles.chips}>
          {languages.map(({ id, name }) => (
            <Surface
              key={id}
              borderWidth={1}
              borderRadius={tessel.chipsBorderRadius()}
              style={styles.chip}
            >
              <Text typography="body/xs">{name}</Text>
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={`${remove}: ${name}`}
                hitSlop={10}
                onPress={() => deleteLanguage(id)}
              >
                <Icon icon={CrossedSmallDeleteRemoveOutline} width={16} height={16} />
              </Pressable>
            </Surface>
          ))}
        </View>
      )}
      <Button
        type="secondary"
        testID="add-language-button"
        onPress={onAddLanguage}
        style={styles.start}
      >
        <Button.Icon>
          <PlusAddSmallOutline />
        </Button.Icon>
        <Button.Text>{translate('add')}</Button.Text>
      </Button>
    </View>
  );
}
