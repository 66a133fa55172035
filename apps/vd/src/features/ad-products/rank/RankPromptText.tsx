import { Text as TesselText } from '@tessel/text';
import { IconDeskora } from '@vd/kit/icon-font';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { RANK_MODERATE_MAX, RANK_MODERATE_MIN, RANK_TOP } from '@vd/shell/constants/listingCodes';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useAdProductStyles } from '../styles';
import type { RankData } from './RankData';

interface RankPromptTextProps {
  rankObject: RankData;
  /** Shown first by one of the agent's placements, wherever it ranks. */
  isAxPriorityListing?: boolean;
}

const getBand = (rank = 0) => {
  if (rank === RANK_TOP) return 'top';
  return rank >= RANK_MODERATE_MIN && rank <= RANK_MODERATE_MAX ? 'moderate' : 'poor';
};

/** The place of a listing among comparable ones. An arrow says that it can be a better one. */
export const RankPromptText = observer(
  ({ rankObject: { rank, total }, isAxPriorityListing }: RankPromptTextProps) => {
    const { features } = useStore();
    const { formatMessage } = useLocalize();
    const { rankVisibilityPrompt: styles } = useAdProductStyles();

    if (isAxPriorityListing) {
      const typography = features.data['lmv2-listing-expected-rank-v2'] ? 'body/xs' : 'label/s';
      return (
        <View style={styles.container} {...injectViewId('rank-prompt-text')}>
          <TesselText
            {...injectViewId('listing-rank')}
            typography={typography}
            color="text/success/primary"
          >
            {formatMessage({ id: 'rank-visibility-prompt-ranking-ax-count-text' })}
          </TesselText>
          <TesselText typography={typography} color="text/active/secondary">
            {formatMessage({ id: 'rank-visibility-prompt-ranking-ax-text' })}
          </TesselText>
        </View>
      );
    }
    return (
      <View style={styles.container} {...injectViewId('rank-prompt-text')}>
        <Text id="listing-rank" style={[styles.text, styles[getBand(rank)]]}>
          {formatMessage({ id: 'rank-visibility-prompt-ranking-text' }, { rank: rank ?? '-' })}
        </Text>
        <Text id="total-rank" style={styles.text}>
          {formatMessage({ id: 'rank-visibility-prompt-total-text' }, { total: total ?? '-' })}
        </Text>
        {rank !== RANK_TOP && (
          <IconDeskora
            {...injectViewId('listing-rank-cta')}
            name={IconDeskora.icons.ArrowRight}
            style={styles.arrow}
          />
        )}
      </View>
    );
  },
);
RankPromptText.displayName = 'RankPromptText';
