import { Icons } from '@vd/base/constants/Icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { Colors } from '@vd/base/theme/Colors';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { timestampDateFormat } from '@vd/base/utilities/dates/shortDates';
import { renderBracketParsedText } from '@vd/base/utilities/text/renderBracketParsedText';
import type { Review } from '@vd/domain/ratings/Review';
import { Button } from '@vd/kit/Button';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { View } from 'react-native';
import { isRejected, mayAppeal } from '../reviewRules';

interface Props {
  review: Review;
  onAppeal: () => void;
}

/** From the first mark of a line to its last. */
const greyMarkup = {
  pattern: /<b>.*<\/b>/gi,
  renderText: renderBracketParsedText,
  style: { color: Colors.shuttleGray },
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

type Entry = readonly [
  time:
    | 'approvedTime'
    | 'rejectedTime'
    | 'challengedTime'
    | `challenge${'Approved' | 'Rejected'}Time`,
  /** Whether visitors see the review from then on; an appeal turns that around if it was rejected. */
  isShown: boolean,
  text: 1 | 2 | 3 | 'outcome',
];

const entries: Entry[] = [
  ['approvedTime', true, 1],
  ['rejectedTime', false, 2],
  ['challengedTime', false, 3],
  ['challengeApprovedTime', false, 'outcome'],
  ['challengeRejectedTime', true, 'outcome'],
];

/** What has become of a review, the newest first. */
export const timelineOf = (review: Review) =>
  entries
    .flatMap(([field, isShownBefore, text]) => {
      const time = review[field];
      if (!time) return [];
      const isAppeal = field.startsWith('challenge');
      const isShown = isAppeal && isRejected(review) ? !isShownBefore : isShownBefore;
      const number = text === 'outcome' ? (isShown ? 5 : 4) : text;
      return { time, isShown, textId: `agent_rating_review.appeal.status.${number}` };
    })
    .sort((one, other) => other.time - one.time);
