import { query, refuse, signedIn } from '../checks';
import type { Routes } from '../World';

const managers = {
  sg: { name: 'Daniel Koh', mobile: '+6580001234', email: 'daniel.koh@deskora.example' },
  my: { name: 'Nurul Hassan', mobile: '+60111234567', email: 'nurul.hassan@deskora.example' },
  th: { name: 'Kanya Saetang', mobile: '+66800012345', email: 'kanya.saetang@deskora.example' },
};

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  app.get('/v1/account-manager/:umstid', (c) => {
    const { country } = query(c, 'country', 'businessEntity', 'renewal');
    const isKnown = world.agents.some(({ user }) => user.umstid === c.req.param('umstid'));
    if (!isKnown || country !== world.settings.COUNTRY) throw refuse(404, 'No account manager.');
    return c.json({ owner: managers[world.settings.COUNTRY] });
  });
};
