import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { View, type ViewProps } from 'react-native';
import { useAdProductStyles } from '../styles';
import { RANK_MAX, type RankAction } from './ACTIONS';
import { Alert } from './Alert';
import { isDefined } from './isDefined';

export interface SuggestionProps extends Omit<ViewProps, 'id'> {
  action: RankAction;
  rank?: number;
  /** Where the listing is. */
  propertyName?: string;
  /** The place that the listing is expected to have after the action. */
  effectiveRank?: number;
  effectiveTotal?: number;
  /** How many places that is up. */
  rankJump?: number;
}

/** How urgent it is to move a listing up, and what would do it. */
export function Suggestion({
  action,
  rank = Number.POSITIVE_INFINITY,
  propertyName,
  effectiveRank,
  effectiveTotal,
  rankJump = 0,
  ...box
}: SuggestionProps) {
  const { formatMessage } = useLocalize();
  const { listCardRankModal: styles } = useAdProductStyles();
  const isUrgent = rank > RANK_MAX;
  const key = 'listing-rank-modal-suggestion';
  // The first blank alone: the texts are known by these keys.
  const slug = action.toLowerCase().replace(' ', '-');
  const text = (id: string, values?: Record<string, number>) => formatMessage({ id }, values);

  return (
    <Alert
      {...box}
      variant={isUrgent ? 'warning' : 'info'}
      title={propertyName?.trim()}
      content={
        <View style={styles.suggestion}>
          <Text id="listing-rank-suggestion-message" type={Text.types.BodyRegular2}>
            {text(`${key}-${isUrgent ? 'urgent' : 'moderate'}-description-prefix-${slug}`)}{' '}
            <Text style={styles.action}>{action}</Text> {text(`${key}-description-suffix-${slug}`)}
          </Text>
          {isDefined(effectiveRank) && isDefined(effectiveTotal) && rankJump > 0 && (
            <Text
              id="listing-rank-prediction"
              type={Text.types.BodyBold3}
              style={styles.prediction}
            >
              {text(`${key}-prediction`, { rank: effectiveRank, total: effectiveTotal })}
            </Text>
          )}
        </View>
      }
    />
  );
}
