import { createSegmentClient } from './createSegmentClient';

test('sends events in order, as the plug-ins added before leave them', async () => {
  const sent: object[] = [];
  const client = createSegmentClient(async (event) => sent.push(event));

  client.track('First');
  client.add((event) => ({ ...event, context: { ...event.context, campaign: 'spring' } }));
  client.identify('u1', { region: 'singapore' });
  await client.screen('Home');

  expect(sent).toMatchObject([
    { type: 'track', event: 'First', context: {} },
    { type: 'identify', userId: 'u1', traits: { region: 'singapore' } },
    { type: 'screen', name: 'Home', userId: 'u1', context: { campaign: 'spring' } },
  ]);
});

test('forgets the user, and the device only when asked; a failed send stops nothing', async () => {
  const client = createSegmentClient(() => Promise.reject(new Error('offline')));
  const { anonymousId } = client.userInfo.get();

  await client.identify('u1');
  await client.reset(false);
  expect(client.userInfo.get()).toEqual({ anonymousId });

  await client.reset();
  expect(client.userInfo.get().anonymousId).not.toBe(anonymousId);
});
