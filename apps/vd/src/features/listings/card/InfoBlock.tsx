import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { type CardListing, isCrossListedListing } from '@vd/domain/listing/facts/CardListing';
import { isPast } from '@vd/domain/listing/facts/listingStates';
import { useCardStyles } from '@vd/domain/listing/header/styles';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { QualityBadge } from '../components/QualityBadge';
import { convertRepostUnitTime, textShouldBeHighlighted } from './expiry/convertRepostUnitTime';
import { formatDate } from './formatDate';

/** The facts about a listing that an agent is asked for. */
export function InfoBlock({ id, item }: { id: string; item: CardListing }) {
  const { formatMessage, locale } = useLocalize();
  const { listingInfo } = useCardStyles();
  const { created, expiry, lastPosted } = item.dates ?? {};
  const [createdOn, expiresOn] = [created, expiry].map((date) => formatDate(date?.unix, locale));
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
      {createdOn && fact('created-date', 'listings.created', createdOn)}
      {expiresOn && fact('expiry-date', 'listings.expiry_on', expiresOn)}
      {!!reposted &&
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

interface InfoItemProps {
  id: string;
  title: string;
  /** A text, or an element in its place. */
  description: ReactNode;
  /** The fact calls for an action. */
  isHighlighted?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A fact about a listing. */
function InfoItem({ id, title, description, isHighlighted, style }: InfoItemProps) {
  const { listingInfo } = useCardStyles();
  return (
    <View style={[listingInfo.item, style]} {...injectViewId(`${id}-container`)}>
      <Text
        id={`${id}-title-text`}
        type={Text.types.BodyRegular3}
        numberOfLines={1}
        style={listingInfo.title}
      >
        {title}
      </Text>
      {typeof description === 'string' ? (
        <Text
          id={`${id}-description-text`}
          type={Text.types.SectionLabel}
          numberOfLines={1}
          style={isHighlighted ? listingInfo.highlightedDescription : listingInfo.description}
        >
          {description}
        </Text>
      ) : (
        description
      )}
    </View>
  );
}
