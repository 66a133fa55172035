import { Config } from '@core/env';
import { Avatar } from '@tessel/avatar';
import { Countries } from '@vd/base/constants/markets';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Loader } from '@vd/kit/Loader';
import { useProfileStyles } from '@vd/kit/textEntryStyles';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { View } from 'react-native';

interface Props {
  id?: string;
  source?: string;
  profilePictureOnPress: () => void;
  isActivityIndicatorRunning?: boolean;
}

/** The agent's photo. In Thailand it stays as it is once there is one. */
export function ProfilePicture({
  id,
  source,
  profilePictureOnPress,
  isActivityIndicatorRunning,
}: Props) {
  const { profilePicture } = useProfileStyles();
  const { formatMessage } = useLocalize();
  const isFixed = !!source && Config.COUNTRY === Countries.Th;
  return (
    <Touchable
      id={id && `${id}-${source ? 'exist' : 'not-exist'}`}
      accessibilityLabel={formatMessage({ id: 'editprofile.change_photo' })}
      disabled={isFixed || isActivityIndicatorRunning}
      style={profilePicture.container}
      onPress={profilePictureOnPress}
    >
      <Avatar size="xl" src={source} />
      {!isFixed && (
        <View style={profilePicture.editContainer}>
          {isActivityIndicatorRunning ? (
            <Loader id={id && `${id}-loader`} />
          ) : (
            <IconDeskora name={IconDeskora.icons.Edit} style={profilePicture.editIcon} />
          )}
        </View>
      )}
    </Touchable>
  );
}
