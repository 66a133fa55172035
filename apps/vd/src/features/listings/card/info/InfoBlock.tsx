import { Config } from '@core/env';
import { QualityBadge } from '@vd/kit/quality-badge';
import { injectViewId } from '@vd/kit/test-ids';
import { Countries } from '@vd/shell/constants/markets';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import { convertRepostUnitTime } from '../expiry/convertRepostUnitTime';
import { type CardListing, isCrossListedListing } from '../facts/CardListing';
import { formatDate } from '../facts/formatDate';
import { isPast } from '../facts/listingStates';
import { InfoItem } from './InfoItem';

/** The facts about a listing that an agent is asked for. */
export function InfoBlock({ id, item }: { id: string; item: CardListing }) {
  const { formatMessage, locale } = useLocalize();
  const { listingInfo } = useTheme();
  const isTwoRows = Config.COUNTRY === Countries.Sg;
  const { created, expiry, lastPosted } = item.dates ?? {};
  const part = (name: string) => `${id}-expanded-bottom-info-${name}`;

  const facts = [
    ['listing-id', 'listings.id', `${item.id}`],
    ['created-date', 'listings.created', created && formatDate(created.unix, locale)],
    ['expiry-date', 'listings.expiry_on', expiry && formatDate(expiry.unix, locale)],
    [
      'last-posted-date',
      'listings.last_reposted',
      isTwoRows && lastPosted && !isPast(item)
        ? convertRepostUnitTime(lastPosted.unix, formatMessage)
        : undefined,
    ],
    [
      'cross-listed',
      'listings.cross_listed_on',
      isCrossListedListing(item) ? formatMessage({ id: 'listings.cross_listed_value' }) : undefined,
    ],
  ] as const;

  return (
    <View style={listingInfo.container} {...injectViewId(part('container'))}>
      <InfoItem
        id={part('quality-score')}
        title={formatMessage({ id: 'listings.quality_score' })}
        renderDescription={() => <QualityBadge quality={item.qualityScore} />}
      />
      {facts.map(
        ([name, title, description]) =>
          description && (
            <InfoItem
              key={name}
              id={part(name)}
              title={formatMessage({ id: title })}
              description={description}
            />
          ),
      )}
    </View>
  );
}
