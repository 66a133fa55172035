import { Config } from '@core/env';
import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import { getTopSuggestionOfHighestWeight } from '../../quality/getTopSuggestionOfHighestWeight';
import { qualityScoresOf } from '../../quality/QualityScores';
import { scoresOf } from '../../quality/scoresOf';
import { editListingOf } from '../../stores/editListingOf';
import type { StepNavigation } from '../location/NextStepButton';
import { useImproveQuality } from './useImproveQuality';
import { useSummaryStyles } from './useSummaryStyles';

/** What would make the listing better, each with the way to where it is done. */
export const QualityTips = observer(({ navigation }: { navigation: StepNavigation }) => {
  const store = useStore();
  const { listing } = editListingOf(store);
  const criteria = qualityScoresOf(store);
  const { credits: styles, overview } = useSummaryStyles();
  const { formatMessage } = useLocalize();
  const { handleImproveQuality } = useImproveQuality(navigation);
  useEffect(() => {
    criteria.fetchQualityScores();
  }, [criteria]);

  const tips = getTopSuggestionOfHighestWeight(
    criteria.data,
    Config.COUNTRY,
    scoresOf(listing),
    listing.property?.typeGroup,
  );
  if (tips.length === 0) return null;
  return (
    <View style={styles.container}>
      <Text type={Text.types.SubText1}>{formatMessage({ id: 'quality_tips.title' })}</Text>
      {tips.map((tip) => (
        <Touchable
          key={tip.key}
          id={`quality-tip-${tip.key}`}
          accessibilityRole="button"
          onPress={() => handleImproveQuality(tip)}
          style={styles.row}
        >
          <Text type={Text.types.BodyRegular2} style={styles.name}>
            {formatMessage({ id: `quality_tips.${tip.key}` })}
          </Text>
          <IconDeskora name={IconDeskora.icons.ChevronRight} style={overview.previewIcon} />
        </Touchable>
      ))}
    </View>
  );
});
QualityTips.displayName = 'QualityTips';
