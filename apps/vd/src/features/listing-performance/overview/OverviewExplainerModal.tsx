import { Config } from '@core/env';
import { OverviewCards } from '@core/services/agent-insights/performanceCodes';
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
import { Countries } from '@vd/base/constants/markets';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { Flash } from '@vd/kit/artwork/products/Flash';
import { PromotedListing } from '@vd/kit/artwork/products/PromotedListing';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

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

interface OverviewExplainerCardProps {
  title: string;
  description: string;
  icon: ReactNode;
}

/** What a number or a mark stands for. */
function OverviewExplainerCard({ title, description, icon }: OverviewExplainerCardProps) {
  const { spacing } = useTessel();
  return (
    <View style={[styles.card, { gap: spacing('x3') }]}>
      {icon}
      <View style={styles.texts}>
        <Text typography="label/s">{title}</Text>
        <Text typography="body/xs">{description}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ card: { flexDirection: 'row' }, texts: { flex: 1 } });
