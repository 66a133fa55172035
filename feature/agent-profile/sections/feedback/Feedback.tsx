import { Config } from '@core/env';
import { useFocusEffect } from '@react-navigation/native';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { Screen } from '../../Screen';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { FeedbackButton } from './FeedbackButton';
import { FeedbackType } from './FeedbackType';
import { useFeedbackStorage } from './useFeedbackStorage';

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    section: { padding: spacing('x4'), gap: spacing('x2') },
    question: { flexDirection: 'row', alignItems: 'center', gap: spacing('x2') },
    text: { flex: 1 },
  }),
);

/** Asks how the agent likes the profile. The answer stays on this phone. */
export function Feedback() {
  const styles = stylesOf(useTessel());
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const { isVisible, selectedFeedback, saveFeedback, refreshVisibility } = useFeedbackStorage();
  useFocusEffect(refreshVisibility);
  if (!isVisible) return null;

  return (
    <View style={styles.section} testID="profile-feedback">
      <View style={styles.question}>
        <Text typography="label/s" style={styles.text}>
          {translate('feedback_question')}
        </Text>
        {Object.values(FeedbackType).map((type) => (
          <FeedbackButton
            key={type}
            type={type}
            isSelected={type === selectedFeedback}
            onPress={saveFeedback}
          />
        ))}
      </View>
      {selectedFeedback && Config.SUPPORT_EMAIL !== '' && (
        <Text
          role="button"
          typography="body/xs"
          underline
          onPress={() => navigation.navigate(Screen.AddFeedback)}
        >
          {translate('feedback_tell_more')}
        </Text>
      )}
    </View>
  );
}
