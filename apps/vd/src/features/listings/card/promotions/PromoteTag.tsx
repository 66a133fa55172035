import type { CampaignListingStatus } from '@vd/features/promoted-listings/model';
import { IconDeskora } from '@vd/kit/icon-font';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { memo } from 'react';
import { View } from 'react-native';
import { useCardStyles } from '../styles';

/** Says that a listing is being promoted. */
export const PromoteTag = memo(({ data }: { data: CampaignListingStatus }) => {
  const { productTag } = useCardStyles();
  const { formatMessage } = useLocalize();
  const isInNeed = data.expiring || data.insufficientCredits;
  const titleStyle = isInNeed && productTag.needsAttentionTitle;
  return (
    <View
      style={[
        productTag.container,
        isInNeed && productTag.needsAttention,
        { pointerEvents: 'none' },
      ]}
      {...injectViewId('listing-card-promote-tag')}
    >
      <IconDeskora name={IconDeskora.icons.PromoteListing} style={[productTag.icon, titleStyle]} />
      <Text type={Text.types.Tag} style={[productTag.title, titleStyle]}>
        {formatMessage({ id: 'promote_listing.promote' })}
      </Text>
    </View>
  );
});
PromoteTag.displayName = 'PromoteTag';
