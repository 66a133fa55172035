import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet, View } from 'react-native';
import { Section } from '../modules/Section';
import { FaqItem } from './FaqItem';
import { useFaqContent } from './useFaqContent';

export function Faq() {
  const { color, spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <Section title={formatMessage({ id: 'noventa.faq' })}>
      {useFaqContent().map(({ question, answer, list = [] }, index) => (
        <FaqItem key={question} title={question} index={index}>
          <Text typography="body/xs">{answer}</Text>
          {list.map((point) => (
            <View key={point} style={[styles.point, { gap: spacing('x2') }]}>
              <View style={[styles.bullet, { backgroundColor: color('text/active/primary') }]} />
              <Text typography="body/xs" style={styles.text}>
                {point}
              </Text>
            </View>
          ))}
        </FaqItem>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  point: { flexDirection: 'row', alignItems: 'baseline' },
  bullet: { width: 8, height: 8, borderRadius: 4 },
  text: { flex: 1 },
});
