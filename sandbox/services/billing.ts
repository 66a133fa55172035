import { query, refuse, requireOwn, signedIn } from '../checks';
import { listingsOf } from '../data/listings';
import { pdfOf } from '../data/pdfOf';
import { adProductsOf } from '../data/performance';
import { receiptsOf } from '../data/receipts';
import type { Routes } from '../World';

const actions = {
  zippon: 'ZIPPON',
  zipponPro: 'ZIPPON_PRO',
  featured: 'FEATURED',
  repost: 'REPOST',
  promoted: 'PROMOTED_LISTING',
  boost: 'BOOST',
};

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  app.get('/v1/utilized-credit-info', (c) => {
    const request = query(c, 'country', 'agentId', 'minLastUpdated', 'maxLastUpdated');
    requireOwn(c, request.agentId);
    const records = listingsOf(world)
      .filter(({ id, agentId }) =>
        request.listingId ? id === Number(request.listingId) : agentId === Number(request.agentId),
      )
      .flatMap((listing) =>
        adProductsOf(listing).map(({ product, startDate, endDate }) => ({
          listingId: listing.id,
          action: actions[product],
          chargedInfo:
            product === 'repost'
              ? {
                  listingStartDate: `${startDate}T02:00:00Z`,
                  listingEndDate: `${endDate}T02:00:00Z`,
                }
              : {
                  productStartDate: `${startDate}T02:00:00Z`,
                  productEndDate: `${endDate}T02:00:00Z`,
                },
          lastUpdated: `${startDate}T02:00:00Z`,
        })),
      )
      .filter(
        ({ lastUpdated }) =>
          lastUpdated.slice(0, 10) >= request.minLastUpdated.slice(0, 10) &&
          lastUpdated.slice(0, 10) <= request.maxLastUpdated.slice(0, 10),
      );
    return c.json({ records });
  });

  app.get('/v1/receipts/:id', (c) => {
    const receipt = receiptsOf(world).find(
      ({ purchaseId }) => String(purchaseId) === c.req.param('id'),
    );
    if (!receipt) throw refuse(404, 'There is no such receipt.');
    const { receiptNumber, amount } = receipt;
    const pdf = pdfOf([`Receipt ${receiptNumber}`, c.var.agent.user.fullName, amount]);
    return c.json({
      body: Buffer.from(pdf).toString('base64'),
      receipt_number: receiptNumber || undefined,
    });
  });
};
