import { Config } from '@core/env';
import { Divider } from '@tessel/divider';
import { Icon } from '@tessel/icon';
import {
  EyeOutline,
  LineChartOutline,
  PeopleShadowUserAvatarGroupOutline,
  type TesselIcon,
} from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { Flash } from '@vd/artwork/products/Flash';
import { PromotedListing } from '@vd/artwork/products/PromotedListing';
import { BottomModalView } from '@vd/kit/bottom-modal';
import { Countries } from '@vd/shell/constants/markets';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { OverviewCards } from '../store/performanceCodes';
import { OverviewExplainerCard } from './OverviewExplainerCard';

const metrics: [string, TesselIcon][] = [
  [OverviewCards.Impressions, LineChartOutline],
  [OverviewCards.Views, EyeOutline],
  [OverviewCards.Leads, PeopleShadowUserAvatarGroupOutline],
];

/** Says what the numbers and the marked products mean. */
export const OverviewExplainerModal = observer(() => {
  const { features, listingPerformanceInsightsService } = useStore();
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const { data, show } = listingPerformanceInsightsService;
  const areProductsMarked = !!features.data['lpi-v2-zippon-pro-repost'];
  const close = () => show({ showOverviewExplainerModal: false });
  const text = (name: string) => formatMessage({ id: `listing_performance.${name}` });
  const heading = (name: string) => <Text typography="label/m">{text(name)}</Text>;

  return (
    <BottomModalView
      title={text('about_these_numbers')}
      isVisible={data.showOverviewExplainerModal}
      onClosePress={close}
      onDismiss={close}
    >
      <View style={{ gap: spacing('x4') }}>
        {areProductsMarked && heading('about_listing_metrics')}
        {metrics.map(([metric, icon]) => (
          <OverviewExplainerCard
            key={metric}
            title={text(metric)}
            description={text(`${metric}_info`)}
            icon={<Icon icon={icon} width={24} height={24} />}
          />
        ))}
        <Divider />
        {areProductsMarked ? (
          <>
            {heading('about_ad_products')}
            <OverviewExplainerCard
              title={text('zippon_pro_zippon_boost_repost')}
              description={text('zippon_pro_zippon_boost_repost_info')}
              icon={<Flash />}
            />
            {Config.COUNTRY === Countries.Sg && (
              <OverviewExplainerCard
                title={text('promoted_listing')}
                description={text('promoted_listing_info')}
                icon={<PromotedListing />}
              />
            )}
          </>
        ) : (
          <Text typography="body/xs">{text('fyi')}</Text>
        )}
      </View>
    </BottomModalView>
  );
});
OverviewExplainerModal.displayName = 'OverviewExplainerModal';
