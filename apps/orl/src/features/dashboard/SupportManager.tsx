import { referenceData } from '@orl/base/constants/referenceData';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { Icon } from '@orl/kit/icon/Icon';
import { Text } from '@orl/kit/Text';
import { callNumber, DeeplinkWhatsapp, sendEmail } from '@platform/external-apps';
import { links } from '@platform/links';
import { Image } from '@tessel/image';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Phone {
  number?: string | null;
  phoneCodeReference?: { label?: string | null } | null;
}

export interface AccountManager {
  avatar?: string | null;
  displayName?: string | null;
  email?: string | null;
  contact?: {
    primaryPhone?: Phone | null;
    didPhone?: Phone | null;
    whatsAppNo?: Phone | null;
  } | null;
}

const { contacts } = referenceData;

const supportTeam = (): AccountManager => ({
  displayName: t('sorvik_team'),
  email: contacts.email,
  contact: {
    primaryPhone: { number: contacts.phoneNo },
    whatsAppNo: { number: contacts.whatsAppNo },
  },
});

const numberOf = (phone?: Phone | null) =>
  phone?.number ? `${phone.phoneCodeReference?.label ?? ''} ${phone.number}`.trim() : '';

interface Props {
  /** Without one the card is that of the support team. */
  accountManager?: AccountManager | null;
  style?: StyleProp<ViewStyle>;
}

/** Who helps the agent, and how they are reached. */
export function SupportManager({ accountManager, style }: Props) {
  const { avatar, displayName, email, contact } = accountManager ?? supportTeam();
  const phone = numberOf(contact?.primaryPhone);
  const did = numberOf(contact?.didPhone);
  const whatsApp = numberOf(contact?.whatsAppNo);
  const chat = () =>
    accountManager
      ? DeeplinkWhatsapp.link({ phone: whatsApp, message: '' })
      : links.open(contacts.whatsAppTo);

  return (
    <View style={[style, accountManager && styles.ruled]}>
      <Text role="heading" style={styles.title}>
        {t(accountManager ? 'your_account_manager' : 'get_support')}
      </Text>
      <View style={styles.row}>
        {avatar ? (
          <Image source={{ uri: avatar }} style={styles.picture} />
        ) : (
          <Icon iconName={accountManager ? 'profile_outline' : 'support'} style={styles.icon} />
        )}
        <View style={styles.column}>
          <Text style={styles.name}>{displayName}</Text>
          <Contact label={t('phone')} text={phone} onPress={() => callNumber(phone)} />
          <Contact label={t('did')} text={did} onPress={() => callNumber(did)} />
          <Contact label={t('whatsApp')} text={whatsApp} onPress={chat} />
          {!!whatsApp && <Text style={styles.text}>{t('no_whatsApp_call_desc')}</Text>}
          {!!email && (
            <Text role="link" onPress={() => sendEmail(email)} style={styles.email}>
              {email}
            </Text>
          )}
          <Text style={styles.text}>{t('dashboard_work_hours')}</Text>
          <Text style={styles.text}>{t('sorvik_work_hours_value')}</Text>
        </View>
      </View>
    </View>
  );
}

interface ContactProps {
  label: string;
  text: string;
  onPress: () => void;
}

const Contact = ({ label, text, onPress }: ContactProps) =>
  text ? (
    <View style={styles.contact}>
      <Text style={styles.label}>{`${label}:`}</Text>
      <Text role="link" onPress={onPress} style={styles.link}>
        {text}
      </Text>
    </View>
  ) : null;

const picture = { width: 64, height: 64, borderRadius: 32 };
const small = Fonts.weight300_14;

const styles = StyleSheet.create({
  ruled: { paddingBottom: 16, borderBottomWidth: 1, borderBottomColor: Tones.line },
  title: { ...Fonts.weight700_18, color: Tones.ink, marginVertical: 16 },
  row: { flexDirection: 'row', gap: 16 },
  picture,
  icon: { fontSize: 64, color: Tones.frame },
  column: { flex: 1 },
  name: { ...Fonts.weight500_16, color: Tones.ink, lineHeight: 24 },
  contact: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, marginTop: 8 },
  label: { ...small, color: Tones.ink },
  link: { ...small, color: Colors.primaryBrandingColor },
  email: { ...small, color: Colors.primaryBrandingColor, lineHeight: 18, marginTop: 8 },
  text: { ...small, color: Tones.ink, marginTop: 8 },
});
