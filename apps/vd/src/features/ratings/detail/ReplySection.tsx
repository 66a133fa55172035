import { IconDeskora } from '@vd/kit/icon-font';
import { Image } from '@vd/kit/image';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { useTheme } from '@vd/shell/theme';
import { timestampDateFormat } from '@vd/shell/utilities/dates';
import { View } from 'react-native';
import type { Review } from '../Review';

/** What the agent has answered. */
export function ReplySection({ review: { replies, agentPhotoUrl } }: { review: Review }) {
  const { agentRatingDetailStyle: styles } = useTheme();
  const [reply] = replies ?? [];
  if (!reply) return null;

  return (
    <View style={styles.timelineRow} {...injectViewId('agent-rating-review-detail-reply-profile')}>
      {agentPhotoUrl ? (
        <Image source={agentPhotoUrl} contentFit="fill" style={styles.photo} />
      ) : (
        <View style={styles.avatar}>
          <IconDeskora name={IconDeskora.icons.Human} style={styles.avatarIcon} />
        </View>
      )}
      <View style={styles.timelineText}>
        <Text id="agent-rating-review-detail-reply-date" type={Text.types.Caption}>
          {`•  ${timestampDateFormat(reply.replyDate) ?? ''}`}
        </Text>
        <Text id="agent-rating-review-detail-reply-text" type={Text.types.BodyRegular2}>
          {reply.reply?.trim()}
        </Text>
      </View>
    </View>
  );
}
