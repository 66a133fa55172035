import { Config } from '@core/env';
import { useNoticesAbove } from '@core/notices';
import { callNumber } from '@platform/external-apps';
import { useNavigation } from '@react-navigation/native';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { MESSAGE_US } from '@vd/base/navigation/routes';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Button } from '@vd/kit/Button';
import { Text } from '@vd/kit/text/Text';
import { View } from 'react-native';
import { LoginPage } from '../components/LoginPage';

const supportHours = '9:00am - 6:00pm';

export function CustomerSupportScreen() {
  const { customerSupport } = useTheme();
  const { formatMessage } = useLocalize();
  const { tell } = useOutcomes();
  const navigation = useNavigation();

  const goingBackCSScreenWithSuccess = () => tell(formatMessage({ id: 'login.thank_you' }));

  return (
    <LoginPage>
      <Text style={customerSupport.description}>
        {formatMessage({ id: 'login.maintain_quality' })}
      </Text>
      <View>
        <Text style={customerSupport.title}>
          {formatMessage({ id: 'login.support_operating_hours' })}
        </Text>
        <Text style={customerSupport.description}>
          {formatMessage({ id: 'login.monday_to_friday' })}
          {'\n'}
          {supportHours}
        </Text>
      </View>
      <View {...useNoticesAbove()} style={customerSupport.buttons}>
        <Button
          type={Button.types.Bordered}
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: 'login.call_us' }) }}
          onPress={() => callNumber(Config.SUPPORT_PHONE)}
        />
        <Button
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: 'login.message_us' }) }}
          onPress={() => navigation.navigate(MESSAGE_US, { goingBackCSScreenWithSuccess })}
        />
      </View>
    </LoginPage>
  );
}
