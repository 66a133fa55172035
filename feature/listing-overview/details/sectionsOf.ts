/*
 * Sorts the facts of a listing into titled sections ready for display. The date, the price and the
 * performance figures are formatted first, then rows without a value are dropped, and last the
 * sections that have no rows left. Titles and labels are message ids, to be translated by the
 * caller.
 */
import { formatISODateForCurrentLocale, t } from '@core/i18n';
import type { PerformanceListing } from '@core/services/agent-insights';

/**
 * The value may be missing, so the table below can name each fact without checking for it.
 */
type Row = [label: string, value?: string | number | null];

/** What is known of a listing, by section. */
export function sectionsOf(listing: PerformanceListing, locale: string) {
  const { price, listedDate, impression, views, leads } = listing;
  const sections: [title: string, rows: Row[]][] = [
    [
      'listing_details',
      [
        ['listing_id', listing.listingId],
        ['property_name', listing.propertyName],
        ['transaction', listing.transactionType],
        [
          'listed_date',
          listedDate && formatISODateForCurrentLocale(listedDate, 'D MMM YYYY', locale),
        ],
        ['price', price && `${t('currency_sign')} ${price.toLocaleString()}`],
      ],
    ],
    [
      'performance',
      [
        ['impressions', impression?.toLocaleString()],
        ['views', views?.toLocaleString()],
        ['leads', leads?.toLocaleString()],
      ],
    ],
    [
      'location',
      [
        ['region', listing.region],
        ['district', listing.district],
        ['area', listing.area],
      ],
    ],
    [
      'property_details',
      [
        ['type', listing.propertyType],
        ['bedrooms', listing.bedrooms],
        ['property_size', listing.propertySize],
        ['land_size', listing.landSize],
      ],
    ],
  ];
  // Undefined, null and empty text drop a row, while zero counts as known: bedrooms of 0 keep
  // their row. The filter has to come second, since it looks at the rows that remain.
  return sections
    .map(([title, rows]) => ({
      title: `detail_modal.section.${title}`,
      rows: rows.flatMap(([label, value]) =>
        value || value === 0 ? { label: `detail_modal.label.${label}`, value } : [],
      ),
    }))
    .filter(({ rows }) => rows.length > 0);
}
