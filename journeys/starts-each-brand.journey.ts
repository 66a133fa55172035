import { expect, journey } from './journey';
import { signIn } from './signIn';

const brands = {
  sg: ['VandeloApp', 'singapore'],
  my: ['VandeloApp', 'malaysia'],
  th: ['VandeloApp', 'thailand'],
  orl: ['OrlentaApp', 'orlenta'],
} as const;

for (const profile of ['sg', 'my', 'th', 'orl'] as const) {
  journey.describe(profile, () => {
    journey.use({ profile });

    journey('an agent who has signed in before is known at once', async ({ page, sandbox }) => {
      const [shell, region] = brands[profile];
      const shells: (string | undefined)[] = [];
      page.on('request', (request) => {
        const name = /(?:Vandelo|Orlenta)App/.exec(request.url())?.[0];
        if (name) shells.push(name);
      });
      const events = () =>
        sandbox.requests
          .filter(({ line }) => line === 'POST /analytics/events')
          .map(({ body }) => JSON.parse(body));
      await signIn(page, sandbox);
      await page.goto('/');

      // Who it is, the app has asked the service with the stored token.
      const traits = { agentId: 1001, umstId: '901001', region };
      await expect
        .poll(events)
        .toContainEqual(expect.objectContaining({ type: 'identify', userId: '901001', traits }));
      expect(shells).toEqual([shell]);
      await expect(page.locator('#root')).toHaveText(/\S/);
    });
  });
}
