import { useNavigation } from '@react-navigation/native';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { MODAL_WEB_VIEW } from '@vd/shell/constants/routes';
import { apexaAgentLearnMoreUrl } from '@vd/shell/endpoints';
import { useLocalize } from '@vd/shell/locale';
import { themedStyles } from '@vd/shell/theme/themedStyles';
import { ScrollView, StyleSheet } from 'react-native';
import { ToggleNotifications } from '../notifications/ToggleNotifications';
import type { SlotParams } from '../slots/SlotParams';

/** A slot can be extended only shortly before it ends. */
export function ExtensionUnavailable({ data, tabKey, sectionKey }: SlotParams) {
  const navigation = useNavigation<{ navigate(route: string, params: object): void }>();
  const { formatMessage, locale } = useLocalize();
  const styles = useStyles();
  const terms = formatMessage({ id: 'apexa_agent.extension.terms_and_conditions' });
  const openTerms = () =>
    navigation.navigate(MODAL_WEB_VIEW, {
      headerTitle: terms,
      uri: apexaAgentLearnMoreUrl(locale),
    });
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text type={Text.types.H3} role="heading">
        {formatMessage({ id: 'apexa_agent.extension.unavailable_title' })}
      </Text>
      <Text type={Text.types.BodyRegular2}>
        {formatMessage({ id: 'apexa_agent.extension.unavailable_description' })}
      </Text>
      <ToggleNotifications data={data} tabKey={tabKey} sectionKey={sectionKey} />
      <Touchable accessibilityRole="link" onPress={openTerms} style={styles.terms}>
        <Text type={Text.types.Button}>{terms}</Text>
      </Touchable>
    </ScrollView>
  );
}

const useStyles = themedStyles(({ content }) =>
  StyleSheet.create({
    content: { ...content, gap: 16 },
    terms: { minHeight: 44, justifyContent: 'center', alignSelf: 'flex-start' },
  }),
);
