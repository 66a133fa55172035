import { DateFormatter } from '@orl/base/helpers/DateFormatter';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { Tracking } from '@orl/domain/analytics/Tracking';
import type { Enquirer, LeadDetailsRecord } from '@orl/domain/lead/Lead';
import { UserHelper } from '@orl/domain/session/UserHelper';
import { useUser } from '@orl/domain/session/useUser';
import { Icon } from '@orl/kit/icon/Icon';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { callNumber, DeeplinkWhatsapp, sendEmail } from '@platform/external-apps';
import { encodeText } from '@platform/links';
import { StyleSheet, View } from 'react-native';
import {
  LEAD_MANAGEMENT_ACTIONS,
  useLeadManagementAnalytics,
} from '../analytics/useLeadManagementAnalytics';
import { enquiredListing } from '../model/enquiredListing';
import { useLeadManagement } from '../state/LeadManagementProvider';
import { useListingLinks } from './useListingLinks';

/** The ways to reach an enquirer, in the order of their buttons. */
const channels = [
  {
    icon: 'phone',
    title: 'lead_management_call',
    isOpenTo: ({ mobile }: Enquirer) => !!mobile,
    track: Tracking.callTrack,
    open: ({ mobile }: Enquirer) => callNumber(mobile ?? ''),
  },
  {
    icon: 'whatsapp',
    title: 'lead_management_whatsapp',
    isOpenTo: ({ mobile, whatsappUsername }: Enquirer) => !!(mobile || whatsappUsername),
    track: Tracking.whatsappTrack,
    open: ({ mobile: phone, whatsappUsername }: Enquirer, message: string) =>
      DeeplinkWhatsapp.link({ phone, whatsappUsername, message }),
  },
  {
    icon: 'email',
    title: 'lead_management_email',
    isOpenTo: ({ email }: Enquirer) => !!email,
    track: Tracking.emailTrack,
    open: ({ email }: Enquirer) => sendEmail(email ?? ''),
  },
] as const;

type Channel = (typeof channels)[number];

/** Lets the agent answer at once. */
export function ContactActionButtons() {
  const { leadDetails } = useLeadManagement();
  const { sendEvent } = useLeadManagementAnalytics();
  const message = useWhatsAppMessage(leadDetails);
  const { enquirer } = leadDetails ?? {};
  if (!leadDetails || !enquirer) return null;

  function contact({ open, track, title }: Channel, to: Enquirer) {
    if (!leadDetails) return;
    open(to, message);
    track({ leadDetails });
    sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_DETAILS_CTA, {
      cta: t(title),
      lead_id: leadDetails.id,
      lead_quality: leadDetails.insights?.qualityType?.toLowerCase(),
    });
  }

  return (
    <View style={styles.bar}>
      {channels
        .filter(({ isOpenTo }) => isOpenTo(enquirer))
        .map((channel) => (
          <Touchable
            key={channel.icon}
            onPress={() => contact(channel, enquirer)}
            style={styles.button}
          >
            <Icon
              iconName={channel.icon}
              style={[styles.icon, channel.icon === 'whatsapp' && styles.whatsapp]}
            />
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
              {t(channel.title)}
            </Text>
          </Touchable>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingHorizontal: 16,
    paddingBottom: 16,
    backgroundColor: Colors.white,
  },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 48,
    marginTop: 16,
    marginHorizontal: 4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Tones.ink2,
  },
  icon: { fontSize: 18, color: Tones.ink },
  whatsapp: { color: Colors.whatsappBg },
  title: { ...Fonts.weight500_14, color: Tones.ink, lineHeight: 22, flexShrink: 1 },
});

/** The answer that the agent finds typed in the chat, encoded for its link. */
function useWhatsAppMessage(lead?: LeadDetailsRecord) {
  const { user } = useUser();
  const pages = useListingLinks(lead);
  const { updatedDate } = lead ?? {};
  if (!updatedDate) return '';
  const title = enquiredListing(lead)?.formattedTitle;
  const text = t(title ? 'lead_management_message_listing' : 'lead_management_message_profile', {
    agent: UserHelper.getName(user?.fullName) ?? '',
    title: title ?? '',
    date: DateFormatter.formattedDDMMMYYYY(updatedDate, true),
    time: DateFormatter.timeIn12HourFormat(updatedDate),
  });
  return encodeText([text, ...pages.map(({ address }) => address)].join('\n'));
}
