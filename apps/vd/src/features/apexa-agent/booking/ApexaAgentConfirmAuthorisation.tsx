import { useNavigation } from '@react-navigation/native';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { themedStyles } from '@vd/base/theme/themedStyles';
import { Text } from '@vd/kit/text/Text';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { PurchaseFooter } from './PurchaseFooter';

const statements = ['charge', 'profile', 'listings'];

/** What an agent allows by booking a slot. */
export function ApexaAgentConfirmAuthorisation() {
  const { goBack } = useNavigation();
  const { formatMessage } = useLocalize();
  const styles = useStyles();
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        {statements.map((name) => (
          <Text key={name} type={Text.types.BodyRegular1}>
            {formatMessage({ id: `apexa_agent.authorisation.${name}` })}
          </Text>
        ))}
      </ScrollView>
      <PurchaseFooter
        id="apexa-agent-authorise"
        title={formatMessage({ id: 'common.got_it' })}
        onPress={goBack}
      />
    </SafeAreaView>
  );
}

const useStyles = themedStyles(({ screen, content }) =>
  StyleSheet.create({ screen, content: { ...content, gap: 16 } }),
);
