import { json } from '../checks';
import { priceText, propertyTypeText, titleOf } from '../data/listings';
import { mediaOf, mediaUrl } from '../data/media';
import { portalListingsOf } from '../data/portalListings';
import type { Routes } from '../World';

interface Search {
  searchParams: { listingId: number[]; listingType: string; region: string };
  products: string[];
}

export const routes: Routes = (app, world) => {
  app.post('/v2/search', async (c) => {
    const { searchParams } = await json<Search>(c, 'searchParams', 'products');
    const wanted = searchParams.listingId.map(Number);
    const found = portalListingsOf(world).filter(({ id }) => wanted.includes(id));
    const { origin } = new URL(c.req.url);
    return c.json({
      listings: found.map((one) => ({
        id: one.id,
        type: one.type,
        localizedTitle: titleOf(one),
        address: one.address,
        sizes: { bedrooms: { value: one.bedrooms }, bathrooms: { value: one.bathrooms } },
        property: { typeText: propertyTypeText(one) },
        price: { pretty: priceText(world, one) },
        media: {
          cover: mediaOf(world)
            .coverOf(one.modelId)
            .map((photo) => ({ V550: mediaUrl(c, photo, 'V550') }))[0],
        },
        urls: { listing: { mobile: `${origin}/portal-web/listing/${one.id}` } },
      })),
    });
  });
};
