import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import { type Level, LevelCell } from './LevelCell';

export interface TableProps {
  propertyTypeText?: string;
  /** They name the kind of homes when there is no text for it. */
  noOfBedroom?: number | string;
  propertyTypeGroup?: string;
  demand?: Level;
  supply?: Level;
}

export function ItemTableBody({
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
