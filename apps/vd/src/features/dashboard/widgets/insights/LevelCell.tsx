import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import { ProgressBar } from './ProgressBar';

export interface Level {
  /** As in "very-high". */
  status?: string;
  statusText?: string;
  /** In percent. */
  score?: number;
}

/** Shows how high a level is when it is high. */
export function LevelCell({ level: { status = '', statusText, score = 0 } }: { level: Level }) {
  const { insightStyle } = useTheme();
  const isHigh = ['very-high', 'high'].includes(status);
  return (
    <View style={[insightStyle.cell, !isHigh && insightStyle.lowLevel]}>
      {!isHigh && <IconDeskora name={IconDeskora.icons.ChevronRight} style={insightStyle.icon} />}
      <Text type={Text.types.BodyRegular3} numberOfLines={1} style={insightStyle.levelText}>
        {statusText}
      </Text>
      {isHigh && <ProgressBar progress={score} />}
    </View>
  );
}
