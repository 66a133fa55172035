import type { PropertyListing } from '../../store/records';
import type { UnitInsightsData } from '../../store/UnitInsightsData';
import { pastTransactionsOf } from './pastTransactionsOf';

function formatUnitType({ bedrooms, bathrooms }: PropertyListing) {
  const rooms = [bedrooms && `${bedrooms} Bed`, bathrooms && `${bathrooms} Bath`];
  return rooms.filter(Boolean).join(' ') || 'Studio';
}

/** What is offered and paid for homes like the unit. */
export const MarketContextExtractor = {
  extractMarketContext(store: UnitInsightsData) {
    const sales = store.similarSalesTransaction ?? store.haldenData;
    const rentals = store.similarRentalTransaction ?? store.haldenRentalData;
    return {
      similarActiveListings: (store.similarListings?.listings ?? [])
        .filter(({ price }) => price)
        .map((listing) => ({
          unitType: formatUnitType(listing),
          address: listing.address || 'N/A',
          askingPrice: listing.price,
        })),
      similarTransactions: {
        pastSaleTransactions: pastTransactionsOf(sales?.salesTransactionsSG?.edges, 'salePrice'),
        pastRentalTransactions: pastTransactionsOf(
          rentals?.rentalTransactionsSG?.edges,
          'rentPrice',
        ),
      },
    };
  },
};
