import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import type { WidgetProps } from '@vd/domain/home/WidgetProps';
import { WidgetSection } from '@vd/domain/home/WidgetSection';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

/** How many buyers look for homes of a kind, and how many such homes are offered. */
export const Insight = ({ id, title, data }: WidgetProps<TableProps>) => (
  <WidgetSection id={id} title={title}>
    <Table {...data} />
  </WidgetSection>
);

const columns = ['type', 'demand', 'supply'];

function Table(row: TableProps) {
  const { insightStyle } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <View style={insightStyle.container}>
      <View style={insightStyle.headerRow}>
        {columns.map((column) => (
          <Text key={column} type={Text.types.H3} style={insightStyle.cell}>
            {formatMessage({ id: `insight.table.${column}` })}
          </Text>
        ))}
      </View>
      <ItemTableBody {...row} />
    </View>
  );
}

interface TableProps {
  propertyTypeText?: string;
  /** They name the kind of homes when there is no text for it. */
  noOfBedroom?: number | string;
  propertyTypeGroup?: string;
  demand?: Level;
  supply?: Level;
}

function ItemTableBody({
  propertyTypeText,
  noOfBedroom = '',
  propertyTypeGroup = '',
  demand,
  supply,
}: TableProps) {
  const { insightStyle } = useTheme();
  const isLiked = !(demand?.status === 'high' && supply?.status === 'low');
  return (
    <View style={insightStyle.row}>
      <Text type={Text.types.BodyRegular3} numberOfLines={2} style={insightStyle.cell}>
        {propertyTypeText || `${noOfBedroom} ${propertyTypeGroup}`}
      </Text>
      {demand && <LevelCell level={demand} />}
      {supply && <LevelCell level={supply} />}
      <IconDeskora
        id="insight-like"
        name={IconDeskora.icons.Like}
        style={[insightStyle.like, !isLiked && insightStyle.hidden]}
      />
    </View>
  );
}

interface Level {
  /** As in "very-high". */
  status?: string;
  statusText?: string;
  /** In percent. */
  score?: number;
}

/** Shows how high a level is when it is high. */
function LevelCell({ level: { status = '', statusText, score = 0 } }: { level: Level }) {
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

const timing = { duration: 200, easing: Easing.inOut(Easing.ease) };

/** Fills from where it is to a share in percent. */
function ProgressBar({ progress }: { progress: number }) {
  const { insightStyle } = useTheme();
  const share = useSharedValue(0);
  useEffect(() => {
    share.value = withTiming(progress, timing);
  }, [progress, share]);
  const filled = useAnimatedStyle(() => ({ width: `${share.value}%` }));
  return (
    <View accessible role="progressbar" aria-valuenow={progress} style={insightStyle.track}>
      <Animated.View style={[insightStyle.fill, filled]} />
    </View>
  );
}
