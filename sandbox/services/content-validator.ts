import { json, refuse, signedIn } from '../checks';
import type { Routes } from '../World';

/** Phrases that a listing or profile must not hold. */
const wordList = ['locals only', 'no foreigners', 'one race only'];

type Content = string | { key: string; value: string };

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  app.post('/v1/:market/contents/contains/wordLists/racist', async (c) => {
    if (c.req.param('market') !== world.settings.COUNTRY) throw refuse(404, 'No such word list.');
    const { contents } = await json<{ contents: Content[] }>(c, 'contents');
    const texts = contents.map((content) =>
      (typeof content === 'string' ? content : content.value).toLowerCase(),
    );
    return c.json({ contain: texts.some((text) => wordList.some((word) => text.includes(word))) });
  });
};
