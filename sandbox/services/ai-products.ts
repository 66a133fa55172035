import { query, requireOwn, signedIn } from '../checks';
import type { Routes } from '../World';

const pitches = [
  'Selling soon? I price it right, stage it well and find you a serious buyer in weeks.',
  'Honest advice, strong photos, fast viewings: I sell your home for what it is worth.',
  'Your neighbours sold with me. Ask me what your home could fetch this month.',
];

export const routes: Routes = (app, world) => {
  const used = new Map<number, number>();

  app.use('/v1/pitch-generator/*', signedIn(world), async (c, next) => {
    requireOwn(c, query(c, 'deskoraID').deskoraID);
    await next();
  });

  const remaining = (agentId: number) => {
    const remainingPitchCount = 10 - (used.get(agentId) ?? 0);
    return { remainingPitchCount, isLimitReached: remainingPitchCount === 0 };
  };

  app.get('/v1/pitch-generator/count', (c) => c.json(remaining(c.var.agent.user.agentId)));

  app.get('/v1/pitch-generator/generate', (c) => {
    query(c, 'brand');
    const { agentId } = c.var.agent.user;
    if (remaining(agentId).isLimitReached) {
      return c.json({ error: 'You have used all generations.', ...remaining(agentId) });
    }
    const count = used.get(agentId) ?? 0;
    used.set(agentId, count + 1);
    return c.json({
      pitchData: { output: pitches[count % pitches.length] },
      ...remaining(agentId),
    });
  });
};
