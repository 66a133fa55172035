import { Icon, Text } from '@orl/kit';
import type { IconName } from '@orl/kit/icon';
import { Colors, Fonts } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';
import { getLeadTitle } from '../../model/getLeadTitle';
import { useLeadManagement } from '../../state/LeadManagementProvider';
import { sectionStyles } from '../sectionStyles';

/** Who the enquirer is. */
export function EnquirerDetails() {
  const { enquirer } = useLeadManagement().leadDetails ?? {};
  return (
    <View style={styles.section}>
      <View style={styles.line}>
        <Icon iconName="profile_outline" style={styles.icon} />
        <Text style={[sectionStyles.title, styles.text]}>{getLeadTitle(enquirer)}</Text>
      </View>
      <Contact iconName="email" text={enquirer?.email} />
      <Contact iconName="phone" text={enquirer?.mobile} />
    </View>
  );
}

const Contact = ({ iconName, text }: { iconName: IconName; text?: string | null }) =>
  text ? (
    <View style={styles.line}>
      <Icon iconName={iconName} style={styles.icon} />
      <Text selectable style={[styles.contact, styles.text]}>
        {text}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  section: { marginTop: 24, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { fontSize: 18, color: Colors.text01 },
  text: { flexShrink: 1 },
  contact: { ...Fonts.weight300_14, color: Colors.text01 },
});
