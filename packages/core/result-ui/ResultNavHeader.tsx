import { useNavigation } from '@react-navigation/native';
import { RoundButton } from '@tessel/button';
import { ArrowLeftOutline } from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: spacing('x3'),
      paddingHorizontal: spacing('x4'),
      gap: spacing('x4'),
    },
    title: { flexShrink: 1 },
  }),
);

/** The way back, for a screen whose own header is not there yet. */
export function ResultNavHeader({ title }: { title?: string }) {
  const styles = stylesOf(useTessel());
  const navigation = useNavigation();
  const { back } = useLabels();
  if (!navigation.canGoBack()) return null;

  return (
    <View style={styles.row}>
      <RoundButton type="secondary" small onPress={navigation.goBack} accessibilityLabel={back}>
        <ArrowLeftOutline />
      </RoundButton>
      {title && (
        <Text typography="label/l" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      )}
    </View>
  );
}
