import { useLocalize } from '@vd/base/locale/useLocalize';
import { themedStyles } from '@vd/base/theme/themedStyles';
import { NoResults as Picture } from '@vd/kit/artwork/pictures/NoResults';
import { Text } from '@vd/kit/text/Text';
import { StyleSheet, View } from 'react-native';

interface Props {
  titleId?: string;
  descriptionId: string;
}

/** Stands in the place of slots or listings. */
export function NoResults({ titleId = 'apexa_agent.no_results_title', descriptionId }: Props) {
  const { formatMessage } = useLocalize();
  const styles = useStyles();
  return (
    <View style={styles.container}>
      <Picture />
      <Text role="heading" type={Text.types.H3} style={styles.text}>
        {formatMessage({ id: titleId })}
      </Text>
      <Text type={Text.types.SectionLabel} style={styles.text}>
        {formatMessage({ id: descriptionId })}
      </Text>
    </View>
  );
}

const useStyles = themedStyles(({ centered }) =>
  StyleSheet.create({
    container: { ...centered, gap: 8, padding: 24 },
    text: { textAlign: 'center' },
  }),
);
