import type { Context } from 'hono';
import { json, query, refuse, requireOwn, signedIn } from '../checks';
import { profilesOf } from '../data/agentProfiles';
import type { Env, Routes } from '../World';

interface Unit {
  bedroom: number | null;
  area: number | null;
  areaType: string | null;
  propertyType: string | null;
  address: string;
}

export const routes: Routes = (app, world) => {
  const profiles = profilesOf(world);

  function own(c: Context<Env>) {
    const { agentId } = query(c, 'agentId');
    requireOwn(c, agentId);
    const profile = profiles.get(Number(agentId));
    if (!profile) throw refuse(404, 'No profile.');
    return profile;
  }

  app.use(signedIn(world));

  app.get('/v1/chatgpt/attempt-details', (c) =>
    c.json({ remainingAttempts: own(c).descriptionsLeft, totalAttempts: 10 }),
  );

  app.post('/v1/chatgpt/listing-description', async (c) => {
    const unit = await json<Unit>(c, 'address');
    const profile = own(c);
    if (profile.descriptionsLeft === 0) throw refuse(429, 'No attempts left today.');
    profile.descriptionsLeft -= 1;
    const home = unit.propertyType ?? 'Home';
    const size = unit.area ? ` of ${unit.area} ${unit.areaType}` : '';
    const place = unit.address && ` at ${unit.address}`;
    return c.json({
      remainingAttempts: profile.descriptionsLeft,
      headline: `Bright ${home} with Room to Grow`,
      text: `A well-kept ${home}${size}${place}, close to the station, schools and shops. It has ${unit.bedroom || 'no separate'} bedrooms and a calm outlook. Call today to arrange a viewing.`,
    });
  });

  app.post('/v1/chatgpt/modify-headline-description', async (c) => {
    own(c);
    const { headline, description } = await json<{ headline: string; description: string }>(
      c,
      'headline',
      'description',
    );
    return c.json({
      headline: `${headline.slice(0, 56)} - Move in Soon`,
      description: `Have a look at this one. ${description}`,
    });
  });
};
