import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { memo } from 'react';
import { View } from 'react-native';

export interface QualityScoreProps {
  id?: string;
  percent: string;
  detail: string;
  actionLabel: string;
  /** Receives the score to reach. */
  action?: (idealQualityScore?: number) => void;
  idealQualityScore?: number;
  isMarginHorizontal?: boolean;
}

/** Says how good a listing is, and what would make it better. */
export const QualityScore = memo(
  ({
    id,
    percent,
    detail,
    actionLabel,
    action,
    idealQualityScore,
    isMarginHorizontal,
  }: QualityScoreProps) => {
    const { qualityScoreStyle } = useTheme();
    const idOf = (part: string) => id && `${id}_${part}`;
    return (
      <View
        style={[
          qualityScoreStyle.container,
          isMarginHorizontal && qualityScoreStyle.marginHorizontal,
        ]}
        {...injectViewId('quality-score-suggestion-container')}
      >
        <Text id={idOf('percentile')} style={qualityScoreStyle.percent}>
          {percent}
        </Text>
        <Text id={idOf('details')} numberOfLines={2} style={qualityScoreStyle.detail}>
          {detail}
        </Text>
        <Touchable
          id={idOf('cta')}
          hitSlop={12}
          onPress={() => action?.(idealQualityScore)}
          style={qualityScoreStyle.btn}
        >
          <Text id={idOf('action')} type={Text.types.Button} style={qualityScoreStyle.btnLabel}>
            {actionLabel}
          </Text>
        </Touchable>
      </View>
    );
  },
);
QualityScore.displayName = 'QualityScore';
