import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { ErrorWarningAlertFill } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

interface RecommendedActionCardProps {
  title: string;
  description: string;
  buttonText: string;
  onPress: () => void;
}

/** Something that would do the listing good. */
export function RecommendedActionCard(props: RecommendedActionCardProps) {
  const { title, description, buttonText, onPress } = props;
  const { spacing } = useTessel();
  return (
    <Surface
      backgroundColor="fill/neutral/secondary"
      borderColor="border/active/secondary"
      borderWidth={1}
      borderRadius="medium"
      style={[styles.card, { gap: spacing('x3'), padding: spacing('x4') }]}
    >
      <Surface
        backgroundColor="fill/warning/secondary"
        borderRadius="full"
        style={styles.iconHolder}
      >
        <Icon icon={ErrorWarningAlertFill} width={16} height={16} color="fill/warning/primary" />
      </Surface>
      <View style={[styles.texts, { gap: spacing('x1') }]}>
        <Text typography="label/s">{title}</Text>
        <Text typography="body/xs">{description}</Text>
        <Button
          small
          type="secondary"
          onPress={onPress}
          style={[styles.button, { marginTop: spacing('x2') }]}
        >
          <Button.Text>{buttonText}</Button.Text>
        </Button>
      </View>
    </Surface>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row' },
  iconHolder: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  button: { alignSelf: 'flex-start' },
});
