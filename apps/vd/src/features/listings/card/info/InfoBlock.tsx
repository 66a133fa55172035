import { Config } from '@core/env';
import { QualityBadge } from '@vd/kit/quality-badge';
import { injectViewId } from '@vd/kit/test-ids';
import { Countries } from '@vd/shell/constants/markets';
import { useLocalize } from '@vd/shell/locale';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { convertRepostUnitTime, textShouldBeHighlighted } from '../expiry/convertRepostUnitTime';
import { type CardListing, isCrossListedListing } from '../facts/CardListing';
import { formatDate } from '../facts/formatDate';
import { isPast } from '../facts/listingStates';
import { useCardStyles } from '../styles';
import { InfoItem } from './InfoItem';

/** The facts about a listing that an agent is asked for. */
export function InfoBlock({ id, item }: { id: string; item: CardListing }) {
  const { formatMessage, locale } = useLocalize();
  const { listingInfo } = useCardStyles();
  const { created, expiry, lastPosted } = item.dates ?? {};
  // Elsewhere the lines above tell of the last repost.
  const isTwoRows = Config.COUNTRY === Countries.Sg;
  const reposted = isTwoRows && !isPast(item) ? lastPosted?.unix : undefined;

  const part = (name: string) => `${id}-expanded-bottom-info-${name}`;
  const fact = (name: string, title: string, description: ReactNode, isHighlighted = false) => (
    <InfoItem
      id={part(name)}
      title={formatMessage({ id: title })}
      description={description}
      isHighlighted={isHighlighted}
      style={!isTwoRows && listingInfo.line}
    />
  );

  return (
    <View style={listingInfo.container} {...injectViewId(part('container'))}>
      {fact(
        'quality-score',
        'listings.quality_score',
        <QualityBadge quality={item.qualityScore} />,
      )}
      {fact('listing-id', 'listings.id', `${item.id}`)}
      {created && fact('created-date', 'listings.created', formatDate(created.unix, locale))}
      {expiry && fact('expiry-date', 'listings.expiry_on', formatDate(expiry.unix, locale))}
      {reposted &&
        fact(
          'last-posted-date',
          'listings.last_reposted',
          convertRepostUnitTime(reposted, formatMessage),
          textShouldBeHighlighted(reposted),
        )}
      {isCrossListedListing(item) &&
        fact(
          'cross-listed',
          'listings.cross_listed_on',
          formatMessage({ id: 'listings.cross_listed_value' }),
        )}
    </View>
  );
}
