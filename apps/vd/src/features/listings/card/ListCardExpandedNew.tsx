import { type IconName, Icons } from '@vd/base/constants/Icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import type { CardContext } from '@vd/domain/listing/actions/CardContext';
import {
  getListingPerformanceCTA,
  getListingPerformanceRecomendation,
} from '@vd/domain/listing/ad-products/listingPerformanceTexts';
import { getIsRankLoading } from '@vd/domain/listing/getIsRankLoading';
import { useCardStyles } from '@vd/domain/listing/header/styles';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { useStore } from '@vd/domain/useStore';
import { Button } from '@vd/kit/Button';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { ColumnsLayout } from '@vd/kit/layouts/ColumnsLayout';
import { TesselTabs } from '@vd/kit/TesselTabs';
import { Text } from '@vd/kit/text/Text';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { RankPrmoptLoader } from '../rank/RankPrmoptLoader';
import { RankWidget } from '../rank/RankWidget';
import { DESCTIPTION_MESSAGE_ID } from './performance/DESCTIPTION_MESSAGE_ID';
import { getIsAdviceOpen, useCTAAction } from './performance/useCTAAction';
import { ProductChip } from './products/ProductChip';

interface ListCardExpandedNewProps {
  card: CardContext;
  promoteBlock?: ReactNode;
}

/** The paid products of a listing beside how it does. */
export function ListCardExpandedNew({ card, promoteBlock }: ListCardExpandedNewProps) {
  const { formatMessage } = useLocalize();
  const [tab, setTab] = useState(0);
  return (
    <>
      <TesselTabs
        id="listing-card-tabs"
        items={[
          { text: formatMessage({ id: 'listings.details' }) },
          { text: formatMessage({ id: 'listings.performance' }) },
        ]}
        selectedIndex={tab}
        onTabChange={setTab}
      />
      {tab === 0 ? (
        <DetailsView card={card} promoteBlock={promoteBlock} />
      ) : (
        <PerformanceView card={card} />
      )}
    </>
  );
}

interface DetailsViewProps {
  card: CardContext;
  /** Stands behind the products. */
  promoteBlock?: ReactNode;
}

/** The paid products of a listing in two columns. */
function DetailsView({ card, promoteBlock }: DetailsViewProps) {
  const { listingCardExpandedNew: styles } = useCardStyles();
  const { formatMessage } = useLocalize();
  const { products = [] } = card.item;
  if (products.length === 0) return null;
  return (
    <View style={styles.section}>
      <Text type={Text.types.BodyBold3}>
        {formatMessage({ id: 'ad_product.description.no_rank' })}
      </Text>
      <ColumnsLayout>
        {products.map((product) => (
          <ProductChip key={product.productType} card={card} product={product} />
        ))}
        {promoteBlock}
      </ColumnsLayout>
    </View>
  );
}

/** How a listing does: its place among comparable ones, and who has enquired. */
const PerformanceView = observer(({ card }: { card: CardContext }) => {
  const { listings } = useStore();
  const { formatMessage } = useLocalize();
  const { item: listing } = card;
  const { id, leadsCount, performance } = listing;
  const status = DESCTIPTION_MESSAGE_ID.get(performance?.fact?.views?.status);

  const rank = listings.listingRankingDataV2.rank[id];
  const isRanked = !listings.currentlyFetchingListingRanks[id];

  // A listing that was just posted has no rank of worth yet.
  useEffect(() => {
    if (getIsRankLoading(listing)) listings.fetchListRankData({ listing });
    else if (isRanked) listings.fetchListingRankV2([listing.id]);
  }, [listings, listing, isRanked]);

  const rankValue = () => {
    if (!isRanked) return formatMessage({ id: 'listings.rank_loading' });
    if (rank) return <RankWidget listing={listing} rank={rank} />;
    if (!listings.listingRankingDataV2Error) return '-';
    return (
      <Button
        id="listing-rank-retry"
        type={Button.types.Textonly}
        title={{ name: formatMessage({ id: 'listings.rank_failed' }) }}
        onPress={() => listings.fetchListingRankV2([id])}
      />
    );
  };

  return (
    <>
      {status && (
        <PerformanceInfoRow
          icon={Icons.Insights}
          title={formatMessage({ id: 'listings.performance' })}
          value={formatMessage({ id: status })}
        />
      )}
      {isRanked && !rank && listings.listingRankLoading ? (
        <RankPrmoptLoader />
      ) : (
        <PerformanceInfoRow
          icon={Icons.StarRank}
          title={formatMessage({ id: 'listings.rank' })}
          value={rankValue()}
        />
      )}
      <PerformanceInfoRow
        icon={Icons.Chat}
        title={formatMessage({ id: 'listing_performance.leads' })}
        value={`${leadsCount?.total ?? 0}`}
      />
      <PerformanceAdvice card={card} />
    </>
  );
});
PerformanceView.displayName = 'PerformanceView';

interface PerformanceInfoRowProps {
  icon: IconName;
  title: string;
  /** A text, or an element in its place. */
  value: ReactNode;
}

/** One figure of how a listing does. */
function PerformanceInfoRow({ icon, title, value }: PerformanceInfoRowProps) {
  const { listingCardExpandedNew: styles } = useCardStyles();
  return (
    <View style={styles.performanceRow}>
      <IconDeskora name={icon} style={styles.performanceIcon} />
      <Text type={Text.types.BodyRegular2} style={styles.performanceTitle}>
        {title}
      </Text>
      {typeof value === 'string' ? <Text type={Text.types.BodyBold2}>{value}</Text> : value}
    </View>
  );
}

/** What would help the listing most, and the button that does it. */
const PerformanceAdvice = observer(({ card }: { card: CardContext }) => {
  const { features } = useStore();
  const { performanceAdvice: styles } = useAdProductStyles();
  const { formatMessage } = useLocalize();
  const { getCTAAction } = useCTAAction(card);
  const { performance, charges, products } = card.item;
  const suggestion = performance?.suggestions?.[0]?.action;
  const advice = getListingPerformanceRecomendation(suggestion, charges, products, formatMessage);
  if (!advice || !getIsAdviceOpen(card.item, features.data, suggestion)) return null;
  return (
    <View style={styles.container}>
      <Text type={Text.types.BodyRegular2} style={styles.text}>
        {advice}
      </Text>
      <Button
        id="listing-performance-cta"
        type={Button.types.Bordered}
        title={{
          name: getListingPerformanceCTA(suggestion, charges, products, formatMessage),
        }}
        onPress={getCTAAction(suggestion)}
      />
    </View>
  );
});
PerformanceAdvice.displayName = 'PerformanceAdvice';
