import { Button } from '@vd/kit/button';
import { IconDeskora } from '@vd/kit/icon-font';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { Icons } from '@vd/shell/constants/Icons';
import { useLocalize } from '@vd/shell/locale';
import { Colors, useTheme } from '@vd/shell/theme';
import { timestampDateFormat } from '@vd/shell/utilities/dates';
import { renderBracketParsedText } from '@vd/shell/utilities/text';
import { View } from 'react-native';
import type { Review } from '../Review';
import { mayAppeal } from '../reviewRules';
import { timelineOf } from './timelineOf';

interface Props {
  review: Review;
  onAppeal: () => void;
}

/** From the first mark of a line to its last. */
const greyMarkup = {
  pattern: /<b>.*<\/b>/gi,
  renderText: renderBracketParsedText,
  style: { color: Colors.dustyGray },
};

/** What has become of the review, and the way to appeal it. */
export function AppealStatusSection({ review, onAppeal }: Props) {
  const { agentRatingDetailStyle: styles } = useTheme();
  const { formatMessage } = useLocalize();
  const timeline = timelineOf(review);
  if (timeline.length === 0) return null;

  return (
    <View style={styles.section}>
      <Text id="agent-rating-review-detail-status-title" type={Text.types.H3} role="heading">
        {formatMessage({ id: 'common.status' })}
      </Text>
      {timeline.map(({ time, isShown, textId }, index) => {
        const glyph = isShown ? 'Display' : 'NotDisplay';
        return (
          <View
            key={textId}
            style={styles.timelineRow}
            {...injectViewId(`agent-rating-review-detail-status-${index}`)}
          >
            <IconDeskora
              id={`agent-rating-review-detail-status-icon-${Icons[glyph]}`}
              name={Icons[glyph]}
              style={[styles.timelineIcon, { color: isShown ? Colors.green : Colors.orange }]}
            />
            <Text
              id="agent-rating-review-detail-status-text"
              type={Text.types.BodyRegular2}
              style={styles.timelineText}
              isParsedText
              parsedTextProps={{ parse: [greyMarkup] }}
            >
              {formatMessage({ id: textId }, { date: timestampDateFormat(time) ?? '' })}
            </Text>
          </View>
        );
      })}
      {mayAppeal(review) && (
        <Button
          id="arr-appeal-detail-cta"
          type={Button.types.Bordered}
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: 'agent_rating_review.detail.appeal.review' }) }}
          onPress={onAppeal}
        />
      )}
    </View>
  );
}
