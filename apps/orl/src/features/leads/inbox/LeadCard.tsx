import { DateFormatter } from '@orl/base/helpers/DateFormatter';
import { LEAD_DETAILS } from '@orl/base/navigation/routeNames';
import { useTestUtils } from '@orl/base/test-ids/useTestUtils';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import type { Lead } from '@orl/domain/lead/Lead';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { enquiredListing } from '../model/enquiredListing';
import { getLeadTitle } from '../model/getLeadTitle';
import { LeadType, QualityType } from '../model/leadCodes';

const unbroken = '\u00A0';

/** It may end a line, and never begins one. */
const Dot = () => <Text style={styles.separator}>{`${unbroken}• `}</Text>;

/** A lead in the list. */
export const LeadCard = memo(({ lead }: { lead: Lead }) => {
  const navigation = useNavigation<{ navigate: (name: string, params: object) => void }>();
  const { injectTestId } = useTestUtils();
  const { id, isRead } = lead;
  return (
    <Touchable
      onPress={() => navigation.navigate(LEAD_DETAILS, { leadId: id, isRead })}
      style={styles.card}
      {...injectTestId('lead-card')}
    >
      {isRead === false && <View role="img" aria-label="Unread" style={styles.unread} />}
      <View style={[styles.content, isRead !== false && styles.read]}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.title} {...injectTestId('name-or-email')}>
            {getLeadTitle(lead.enquirer) ?? 'Name not available'}
          </Text>
          <QualityBadge quality={lead.insights?.qualityType} />
        </View>
        <Reason lead={lead} />
        {lead.updatedDate && <UpdatedDate date={lead.updatedDate} />}
      </View>
    </Touchable>
  );
});

function Reason({ lead }: { lead: Lead }) {
  const { injectTestId } = useTestUtils();
  const listing = enquiredListing(lead);
  if (listing) {
    return (
      <Text style={styles.reason} {...injectTestId('formatted-title')}>
        {listing.formattedTitle || 'N/A'}
        <Dot />
        {listing.channel?.text?.replaceAll(' ', unbroken)}
      </Text>
    );
  }
  const [text, id] =
    lead.type === LeadType.AgentProfile
      ? (['leads_agent_profile_reason', 'agent-profile-reason'] as const)
      : (['leads_agent_listing_reason', 'title-not-available'] as const);
  return (
    <Text style={styles.reason} {...injectTestId(id)}>
      {t(text)}
    </Text>
  );
}

function UpdatedDate({ date }: { date: string }) {
  const { injectTestId } = useTestUtils();
  return (
    <Text style={styles.date} {...injectTestId('updated-date')}>
      {!DateFormatter.isTimestampToday(date) && (
        <>
          {DateFormatter.formattedDDMMMYYYY(date)}
          <Dot />
        </>
      )}
      {DateFormatter.timeIn12HourFormat(date)}
    </Text>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    backgroundColor: Colors.white,
    borderBottomWidth: 1,
    borderBottomColor: Tones.line,
  },
  unread: {
    width: 8,
    height: 8,
    borderRadius: 4,
    marginLeft: 4,
    backgroundColor: Colors.secondaryLightGreen,
  },
  content: { flex: 1, gap: 4, marginLeft: 8 },
  read: { marginLeft: 20 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...Fonts.weight500_14, color: Tones.ink, flex: 1 },
  reason: { ...Fonts.weight300_14, color: Tones.ink, lineHeight: 20, marginRight: 16 },
  date: { ...Fonts.weight300_12, color: Tones.ink2, lineHeight: 20 },
  separator: { color: Tones.frame, fontSize: 18 },
});

interface Badge {
  label: string;
  backgroundColor?: string;
  color?: string;
}

const badges: Partial<Record<string, Badge>> = {
  [QualityType.Hot]: { label: 'HOT', backgroundColor: Colors.unqualifiedPremiumListing },
  [QualityType.Warm]: {
    label: 'WARM',
    backgroundColor: Colors.leadQualityWarm,
    color: Tones.ink,
  },
  [QualityType.New]: { label: 'NEWBIE', backgroundColor: Colors.justExtendedBorderColor },
  [QualityType.Old]: {
    label: 'OLD',
    backgroundColor: Colors.disableQuality,
    color: Tones.ink2,
  },
};

/** How promising a lead is. A cold one goes without. */
function QualityBadge({ quality }: { quality?: string | null }) {
  const { injectTestId } = useTestUtils();
  if (quality === QualityType.Cold) return null;
  const badge = badges[quality ?? ''] ?? { label: quality ?? '' };
  return (
    <View style={[qualityBadgeStyles.badge, { backgroundColor: badge.backgroundColor }]}>
      <Text
        style={[qualityBadgeStyles.label, { color: badge.color ?? Colors.white }]}
        {...injectTestId('lead-quality')}
      >
        {badge.label}
      </Text>
    </View>
  );
}

const qualityBadgeStyles = StyleSheet.create({
  badge: {
    minWidth: 65,
    minHeight: 20,
    paddingHorizontal: 4,
    borderRadius: 3,
    marginRight: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { ...Fonts.weight500_12, textAlign: 'center' },
});
