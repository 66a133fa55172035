import { useNavigation } from '@react-navigation/native';
import { Icons } from '@vd/base/constants/Icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { SECOND_FACTOR_CODE } from '@vd/base/navigation/routes';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { getMfaModeText, MfaMode, maskEmail, maskPhoneNumber } from '@vd/domain/session/mfa';
import { useStore } from '@vd/domain/useStore';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { View } from 'react-native';
import { LoginPage } from '../components/LoginPage';

const ways = [
  { mode: MfaMode.Sms, icon: Icons.Sms, mask: maskPhoneNumber },
  { mode: MfaMode.WhatsApp, icon: Icons.Whatsapp, mask: maskPhoneNumber },
  { mode: MfaMode.Email, icon: Icons.Mail, mask: maskEmail },
];

/** The agent chooses how the code of the second factor comes. */
export function SecondFactorScreen() {
  const { auth } = useStore();
  const { login } = useTheme();
  const { formatMessage } = useLocalize();
  const navigation = useNavigation();
  const challenge = auth.mfaData?.errors?.[0];

  return (
    <LoginPage>
      <Text type="bodyRegular1">{formatMessage({ id: 'mfa.choose_way' })}</Text>
      {ways.map(({ mode, icon, mask }) => {
        const offer = challenge?.[mode];
        const recipient = mask(offer?.recipient);
        return (
          offer && (
            <Touchable
              key={mode}
              id={`mfa-${mode}`}
              style={login.way}
              onPress={() => navigation.navigate(SECOND_FACTOR_CODE, { mode, recipient })}
            >
              <IconDeskora name={icon} style={login.wayIcon} />
              <View style={login.wayText}>
                <Text type="bodyBold1">
                  {formatMessage(
                    { id: 'mfa.send_by' },
                    { mode: getMfaModeText(formatMessage, mode) },
                  )}
                </Text>
                {!!recipient && <Text type="sectionLabel">{recipient}</Text>}
              </View>
              <IconDeskora name={Icons.ChevronRight} style={login.wayArrow} />
            </Touchable>
          )
        );
      })}
    </LoginPage>
  );
}
