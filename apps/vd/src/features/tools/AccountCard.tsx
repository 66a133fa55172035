import { Avatar } from '@tessel/avatar';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { ACCOUNT_SETTINGS } from '@vd/base/navigation/routes';
import { parseMultilanguageString } from '@vd/base/utilities/text/parseMultilanguageString';
import { useStore } from '@vd/domain/useStore';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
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
