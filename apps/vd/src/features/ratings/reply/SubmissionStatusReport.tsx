import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { Icons } from '@vd/shell/constants/Icons';
import { Colors, useTheme } from '@vd/shell/theme';
import { View } from 'react-native';

interface Props {
  isSubmitted?: boolean;
  title?: string;
  description?: string;
}

/** Says whether the message has been sent. */
export function SubmissionStatusReport({
  isSubmitted = false,
  title = '',
  description = '',
}: Props) {
  const { agentRatingReviewStatusReport: styles } = useTheme();
  const icon = isSubmitted ? Icons.CheckCircled : Icons.VdSystemWarning;
  return (
    <View style={styles.container} role="status">
      <IconDeskora
        id={`agent-rating-review-status-report-icon-${icon}`}
        name={icon}
        style={[styles.icon, { color: isSubmitted ? Colors.green : Colors.cinnabar }]}
      />
      <Text
        id="agent-rating-review-status-report-title"
        type={Text.types.H3}
        style={styles.centered}
      >
        {title}
      </Text>
      <Text
        id="agent-rating-review-status-report-description"
        type={Text.types.BodyRegular2}
        style={styles.centered}
      >
        {description}
      </Text>
    </View>
  );
}
