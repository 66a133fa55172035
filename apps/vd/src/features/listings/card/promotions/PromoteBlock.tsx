import type { CampaignListingStatus } from '@vd/features/promoted-listings/model';
import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';

export interface PromoteBlockProps {
  id: string;
  data?: CampaignListingStatus;
  onPress: () => void;
}

const getState = (status?: CampaignListingStatus) => {
  if (status?.insufficientCredits) return 'listings.promotion_stopped';
  return status?.active ? 'listings.promotion_active' : 'listings.promotion_offer';
};

/** Shows how the promotion of a listing stands, among its paid products. */
export function PromoteBlock({ id, data, onPress }: PromoteBlockProps) {
  const { productTile } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <Touchable id={id} accessibilityRole="button" onPress={onPress} style={productTile.container}>
      <View style={productTile.iconContainer}>
        <IconDeskora name={IconDeskora.icons.PromoteListing} style={productTile.icon} />
      </View>
      <View style={productTile.texts}>
        <Text type={Text.types.BodyBold3}>{formatMessage({ id: 'promote_listing.promote' })}</Text>
        <Text
          type={Text.types.CaptionSmall}
          style={data?.insufficientCredits && productTile.insufficient}
        >
          {formatMessage({ id: getState(data) })}
        </Text>
      </View>
    </Touchable>
  );
}
