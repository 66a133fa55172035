import { createHash } from 'node:crypto';
import type { Context } from 'hono';
import { clientCredentials, json, query, refuse, signedIn } from '../../checks';
import { type ListingDocument, listingDocumentsOf } from '../../data/listingDocuments';
import { geoHierarchyOf, listingReferencesOf } from '../../data/listingReferences';
import { findOwnListing } from '../../data/managedListings';
import type { Env, Routes } from '../../World';

/** Sends a document, unless the app has it already. */
function sendChanged(c: Context, document: object) {
  const tag = `"${createHash('sha1').update(JSON.stringify(document)).digest('hex')}"`;
  if (c.req.header('If-None-Match') === tag) return c.body(null, 304, { ETag: tag });
  return c.json(document, 200, { ETag: tag });
}

/** What is wrong with a listing, by the names of its members; nothing when all is well. */
function faultsOf({ typeCode, price, property }: ListingDocument) {
  const isOnAsk = JSON.stringify(price?.type ?? '').includes('POA');
  const errors = {
    ...(!property?.name && { 'property.name': 'is missing' }),
    ...(typeCode && !isOnAsk && !(Number(price?.value) > 0) && { 'price.value': 'is missing' }),
  };
  return Object.keys(errors).length > 0 ? errors : undefined;
}

/** The listings, choices and places of the listing editor. */
export const routes: Routes = (app, world) => {
  const documents = listingDocumentsOf(world);

  function ownListing(c: Context<Env>) {
    query(c, 'region');
    return findOwnListing(c, world, c.req.param('id') ?? '');
  }

  app.get('/v1/listings/:id', signedIn(world), (c) => {
    const { include_suspended_photos } = query(c, 'region', 'locale');
    return c.json(documents.read(c, ownListing(c), include_suspended_photos === 'true'));
  });

  app.post('/v1/listings', signedIn(world), async (c) => {
    query(c, 'region');
    const document = await json<ListingDocument>(c, 'agent', 'location');
    const errors = faultsOf(document);
    if (errors) return c.json({ errors }, 422);
    return c.json({ id: documents.add(c.var.agent.user.agentId, document).id }, 201);
  });

  app.put('/v1/listings/:id', signedIn(world), async (c) => {
    const listing = ownListing(c);
    if (Number(c.req.header('x-logger-edited-by')) !== c.var.agent.user.agentId) {
      throw refuse(400, 'It does not say who has edited the listing.');
    }
    const document = await json<ListingDocument>(c, 'agent', 'location');
    const errors = faultsOf(document);
    if (errors) return c.json({ errors }, 422);
    documents.keep(listing, document);
    return c.json({ id: listing.id });
  });

  app.get('/v1/reference/listing', clientCredentials(world), (c) => {
    const { locale } = query(c, 'region', 'locale');
    return sendChanged(c, listingReferencesOf(world, locale));
  });

  app.get('/v1/reference/geo/hierarchy', (c) => {
    query(c, 'region', 'language');
    return sendChanged(c, geoHierarchyOf(world));
  });
};
