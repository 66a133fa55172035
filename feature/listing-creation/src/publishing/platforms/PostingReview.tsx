import { useTranslate } from '@core/i18n';
import { succeededOr } from '@core/result';
import { Card } from '@tessel/card';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { View } from 'react-native';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { ReviewDetailRow, type ReviewSection } from '../cards/ReviewDetailRow';
import { creditBalanceAtom, hasInsufficientBalance } from '../offerings/creditBalance';
import { offeringsReviewDetailsAtom } from '../offerings/offeringsReviewDetailsAtom';
import { portalLooks } from '../portalLooks';
import { useAmount } from '../useAmount';
import { expiryResultAtom, knownPortalsAtom } from './expiryResultAtom';
import { formatExpiryTimestamp } from './formatExpiryTimestamp';
import { platformPostingOptionsAtom } from './platformPostingOptionsAtom';

const ReviewCard = ({ sections }: { sections: readonly ReviewSection[] }) => (
  <Card variant="secondary">
    <Card.Body style={{ gap: useTessel().spacing('x3') }}>
      {sections.map((section) => (
        <ReviewDetailRow key={section.title} {...section} />
      ))}
    </Card.Body>
  </Card>
);

const iconsOf = (...portals: (keyof typeof portalLooks)[]) =>
  portals.map((portal) => {
    const { logo: icon, iconColor } = portalLooks[portal];
    return { icon, iconColor };
  });

/** What the agent is about to pay and for how long, and how the listing stands online so far. */
export function PostingReview() {
  const known = useAtomValue(knownPortalsAtom);
  return (
    <View style={{ gap: useTessel().spacing('x3') }}>
      {known.length > 0 && <StatusCard />}
      <PriceCard />
    </View>
  );
}

function PriceCard() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const amountOf = useAmount();
  const balance = useAtomValue(creditBalanceAtom);
  const { creditsUsed, listingValidity } = useAtomValue(offeringsReviewDetailsAtom);

  const validity = listingValidity.map(({ brand, productDuration }) => ({
    key: `${brand}-validity`,
    icons: iconsOf(brand),
    value: t('days_count', { count: productDuration }),
  }));
  const credits = creditsUsed.map(({ brand, icon, iconColor, totalCost, ...use }) => {
    const { currencyTypeCode, creditTypeKey, remaining } = use;
    const isShort = hasInsufficientBalance(balance, currencyTypeCode, totalCost, brand);
    return {
      key: `${brand}-credits`,
      icons: [{ icon, iconColor }],
      value: amountOf(totalCost, creditTypeKey),
      subtext:
        remaining === undefined
          ? undefined
          : t('credits_remaining', { amount: amountOf(remaining, creditTypeKey) }),
      subtextColor: isShort ? ('text/error/primary' as const) : undefined,
    };
  });
  return (
    <ReviewCard
      sections={[
        { title: t('listing_validity'), items: validity },
        { title: t('credits_used'), items: credits },
      ]}
    />
  );
}

function StatusCard() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const known = useAtomValue(knownPortalsAtom);
  const options = useAtomValue(platformPostingOptionsAtom);
  const expiry = succeededOr(useAtomValue(expiryResultAtom), undefined);
  const status = options.find(({ id, badge }) => known.includes(id) && badge?.textKey);
  return (
    <ReviewCard
      sections={[
        {
          title: t('listing_status'),
          items: [{ key: 'status', value: t(status?.badge?.textKey ?? '-') }],
        },
        {
          title: t('listing_expiry_date'),
          items: [
            {
              key: 'expiry',
              icons: iconsOf(...known),
              value: expiry ? formatExpiryTimestamp(expiry) : '-',
            },
          ],
        },
      ]}
    />
  );
}
