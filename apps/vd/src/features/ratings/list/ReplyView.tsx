import { Avatar } from '@tessel/avatar';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { useStore } from '@vd/shell/hooks';
import { useTheme } from '@vd/shell/theme';
import { timestampDateFormat } from '@vd/shell/utilities/dates';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { Reply } from '../Review';

/** The beginning of what the agent has answered. */
export const ReplyView = observer(({ item: { reply, replyDate } }: { item: Reply }) => {
  const { reviewReply } = useTheme();
  const { photo } = useStore().profile.profileData;
  return (
    <View style={reviewReply.container} {...injectViewId('agent-profile-view')}>
      <Avatar size="xs" src={photo?.[0]} testID="agent-profile-image" />
      <View style={reviewReply.content}>
        <Text id="agent-profile-reply-date" type={Text.types.Caption}>
          {`•  ${timestampDateFormat(replyDate) ?? ''}`}
        </Text>
        <Text id="agent-profile-reply-text" type={Text.types.BodyRegular2} numberOfLines={2}>
          {reply}
        </Text>
      </View>
    </View>
  );
});
