/*
 * Serves a list of cards and records the users posted to it, in arrays that last as long as one
 * registration of the routes. Built-in and posted cards are filled up from the same defaults.
 * Posting to a card's id merges the body into it, which is how a card becomes dismissed and drops
 * out of the list.
 */
import { json, refuse } from '../checks';
import type { Routes } from '../World';

interface Card {
  id: string;
  title: string;
  /**
   * Unix time in seconds, not milliseconds.
   */
  created: number;
  viewed: boolean;
  clicked: boolean;
  dismissed: boolean;
  pinned: boolean;
}

const market = { sg: 'sg', my: 'my', th: 'th', orl: 'my' };

/** Content cards, and who the app said is using it. A test adds cards: `POST /cards { ... }`. */
export const routes: Routes = (app, world) => {
  // The given fields come last and so win over the defaults. Index 2 yields card-3, created two
  // hours ago, so later cards look older.
  const card = (given: Partial<Card>, index: number): Card => ({
    id: `card-${index + 1}`,
    title: 'A message',
    created: Math.floor(Date.now() / 1000) - index * 3600,
    viewed: false,
    clicked: false,
    dismissed: false,
    pinned: false,
    ...given,
  });
  const extras = {
    mobileIcon: 'BellOutline',
    widgetType: 'deskora_notifications_center',
    bu: 'deskora',
    marketplace: market[world.profile],
    type: 'general',
  };
  const cards = [
    {
      title: 'Photos sell',
      cardDescription: 'Listings with ten photos get twice as many enquiries.',
      pinned: true,
      extras: { ...extras, widgetTypeCategory: 'important' },
    },
    {
      title: 'New: videos of your photos',
      cardDescription: 'Let us make a video of your listing.',
      url: `${world.settings.ORIGINS['help-web']}/ai-video`,
      extras: { ...extras, button1Label: 'Read more', button1Behaviour: 'newtab' },
    },
    {
      title: 'How to win more listings',
      cardDescription: 'Three habits of agents whom owners call first.',
      url: `${world.settings.ORIGINS['help-web']}/leads`,
      extras: {
        ...extras,
        mobileIcon: 'File6DocumentTextOutline',
        clickBehaviour: 'expanded',
        expandedText: 'Answer within the hour.<br/> Show what you have sold.<br/> Stay in touch.',
        button1Label: 'Read the article',
        button1Behaviour: 'newtab',
      },
    },
  ].map(card);
  const users: unknown[] = [];

  // Dismissed cards are only hidden. They stay in the array, where POST /cards/:id still finds
  // them and can bring them back.
  app.get('/cards', (c) => c.json(cards.filter(({ dismissed }) => !dismissed)));
  app.post('/cards', async (c) => {
    // With three cards present, the default id is card-4; a body with its own id replaces it.
    cards.push({ ...card({}, cards.length), ...(await json<Card>(c, 'title')) });
    return c.json(cards.at(-1));
  });
  app.post('/cards/:id', async (c) => {
    const found = cards.find(({ id }) => id === c.req.param('id'));
    if (!found) throw refuse(404, 'There is no such card.');
    return c.json(Object.assign(found, await json(c)));
  });

  // Both paths add to one array, and GET /user returns the bodies of both in order of arrival.
  for (const path of ['/user', '/permission']) {
    app.post(path, async (c) => {
      users.push(await json(c));
      return c.json({});
    });
  }
  app.get('/user', (c) => c.json(users));
};
