import { Avatar } from '@tessel/avatar';
import { ACCOUNT_SETTINGS } from '@vd/features/profile/routes';
import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { NavigationService } from '@vd/shell/navigation/NavigationService';
import { parseMultilanguageString } from '@vd/shell/utilities/text';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useToolsStyles } from './styles';

/** Leads to the agent's account. */
export const AccountCard = observer(() => {
  const { auth, profile, appState } = useStore();
  const { tools } = useToolsStyles();
  const { formatMessage } = useLocalize();
  const { photo, webUser } = profile.profileData;
  return (
    <Touchable
      id="tools-account"
      style={tools.account}
      onPress={() => NavigationService.navigate(ACCOUNT_SETTINGS)}
    >
      <Avatar size="sm" src={photo?.[0]} />
      <View style={tools.accountText}>
        <Text type="bodyBold1" numberOfLines={1}>
          {parseMultilanguageString(auth.data?.user.fullName, appState.locale)}
        </Text>
        <Text type="sectionLabel" numberOfLines={1}>
          {webUser?.accountRule?.description || formatMessage({ id: 'menu.account' })}
        </Text>
      </View>
      <IconDeskora name={IconDeskora.icons.ChevronRight} style={tools.arrow} />
    </Touchable>
  );
});
