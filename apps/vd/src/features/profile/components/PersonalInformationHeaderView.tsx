import { getCustomerCareEmail } from '@vd/base/constants/contacts';
import { Icons } from '@vd/base/constants/Icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { MessageBox } from '@vd/kit/MessageBox';
import { Text } from '@vd/kit/text/Text';
import { useProfileStyles } from '@vd/kit/textEntryStyles';
import { View } from 'react-native';

/** Sends the agent to customer service with what cannot be changed here. */
export function PersonalInformationHeaderView() {
  const { editProfileScreen } = useProfileStyles();
  const { formatMessage } = useLocalize();
  return (
    <View style={editProfileScreen.notice}>
      <Text id="profile-personal-information-section-title" type={Text.types.H3} role="heading">
        {formatMessage({ id: 'editprofile.personal_information' })}
      </Text>
      <MessageBox
        testId="profile-personal-information-container"
        iconName={Icons.Warning1}
        title={formatMessage({ id: 'editprofile.change_personal_information' })}
        description={formatMessage(
          { id: 'editprofile.contact_customer_service_part' },
          { email: getCustomerCareEmail() ?? '' },
        )}
      />
    </View>
  );
}
