/*
 * Builds a Hono app whose calls steer a running sandbox over HTTP: its request log, faults,
 * tokens, listings, leads and events. Handlers read sandbox.world at each call and never hold on
 * to it, so after a reset they work on the new world. Calls that only change state answer 204
 * without a body, while posting a lead returns its record.
 */
import { Hono } from 'hono';
import { fillListings } from './data/fillListings';
import { fillLeads, receiveLead } from './data/leads';
import type { Sandbox } from './Sandbox';

/** What a test in this process does with the sandbox itself, others do with these calls. */
export const control = (sandbox: Sandbox) =>
  new Hono()
    .get('/requests', (c) => c.json(sandbox.requests))
    .post('/reset', (c) => {
      sandbox.reset();
      return c.body(null, 204);
    })
    .post('/faults', async (c) => {
      sandbox.faults.order(await c.req.json());
      return c.body(null, 204);
    })
    .post('/release', (c) => {
      sandbox.faults.release();
      return c.body(null, 204);
    })
    .post('/expire-tokens', (c) => {
      sandbox.world.tokens.expire();
      return c.body(null, 204);
    })
    .post('/listings/:amount', (c) => {
      fillListings(sandbox.world, Number(c.req.param('amount')));
      return c.body(null, 204);
    })
    .post('/leads', async (c) => c.json(receiveLead(sandbox.world, await c.req.json())))
    .post('/leads/:amount', (c) => {
      fillLeads(sandbox.world, Number(c.req.param('amount')));
      return c.body(null, 204);
    })
    .post('/events/:topic', async (c) => {
      // Listeners of the topic run before the 204 goes out.
      sandbox.world.events.emit(c.req.param('topic'), await c.req.json());
      return c.body(null, 204);
    });
