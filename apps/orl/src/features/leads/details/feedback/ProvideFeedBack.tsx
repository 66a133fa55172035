import { Icon, Text, Touchable } from '@orl/kit';
import { Tracking } from '@orl/shell/analytics/Tracking';
import { useAppContext } from '@orl/shell/app-context';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { links } from '@platform/links';
import { StyleSheet, View } from 'react-native';
import { LEAD_MANAGEMENT_ACTIONS } from '../../analytics/LEAD_MANAGEMENT_ACTIONS';
import { useLeadManagementAnalytics } from '../../analytics/useLeadManagementAnalytics';

/** Asks what the agent thinks of the leads, on a page outside the app. */
export function ProvideFeedBack() {
  const { leadSurvey } = useAppContext().urls;
  const { sendEvent } = useLeadManagementAnalytics();

  async function openSurvey() {
    if (!(await links.open(leadSurvey))) return;
    Tracking.clickFeedbackTrack();
    sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_DETAILS_OTHER_CTA, { other_cta: 'Feedback' });
  }

  return (
    <View style={styles.box}>
      <Icon iconName="Information" style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.text}>{t('lead_management_love_to_hear')}</Text>
        <Touchable role="link" onPress={openSurvey} style={styles.link}>
          <Text style={styles.linkText}>{t('lead_management_feedback')}</Text>
          <Icon iconName="chevron_right" style={styles.chevron} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginVertical: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.borderColor,
  },
  icon: { fontSize: 24, color: Colors.text01 },
  // The link has a line of its own where both do not fit.
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  text: { ...Fonts.weight500_16, color: Colors.text01, lineHeight: 24 },
  link: { flexDirection: 'row', alignItems: 'center' },
  linkText: { ...Fonts.weight500_16, color: Colors.secondaryBlue, lineHeight: 24 },
  chevron: { fontSize: 24, color: Colors.secondaryBlue },
});
