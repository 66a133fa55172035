import { everything, planParts } from './planParts';

/**
 * Modules by name: "shell: button kit.icon > leads" uses all of `button` and "icon" of `kit`, and
 * opens `leads` later. "kit= icon" passes on what it has of `icon`.
 */
const modulesOf = (...lines: string[]) =>
  new Map(
    lines.map((line) => {
      const [name = '', uses = '', opens = ''] = line.split(/[:=>]/);
      const used = (uses.match(/\S+/g) ?? []).map((use) => {
        const [path = '', member = everything] = use.split('.');
        return [path, member] as [string, string];
      });
      const isIndex = line.includes('=');
      const module = {
        size: ['charts', 'tabs'].includes(name) ? 100_000 : 100,
        uses: isIndex ? [] : used,
        passesOn: isIndex ? Object.fromEntries(used.map((use) => [use[0], use])) : {},
        opens: opens.match(/\S+/g) ?? [],
      };
      return [name, module];
    }),
  );

test('a part brings what is not there yet, and shares only what is large', () => {
  const files = planParts(
    'start',
    modulesOf(
      'start: react > shell otherShell',
      'shell: kit.button tabs > leads insights',
      'otherShell: kit.button tabs',
      'leads: kit.date charts > details',
      'insights: kit charts',
      'details: kit.date kit.map > leads',
      'kit= button date map',
      ...['react:', 'tabs:', 'button:', 'date:', 'map:', 'charts:'],
    ),
  );

  const contents = files.map(({ users, modules }) => [users.join(), modules.toSorted()]);
  expect(Object.fromEntries(contents)).toEqual({
    start: ['react', 'start'],
    shell: ['button', 'kit', 'shell', 'tabs'],
    otherShell: ['button', 'kit', 'otherShell', 'tabs'],
    leads: ['leads'],
    insights: ['insights', 'map'],
    details: ['details', 'map'],
    'leads,insights': ['charts', 'date'],
  });
});

test('the texts of a language come in one file', () => {
  const [english, thai, leads] = ['app/texts/en.ts', 'app/texts/th.ts', 'leads/texts/en.ts'].map(
    (path) => `/app/apps/vd/src/${path}`,
  );
  const files = planParts(
    'start',
    modulesOf(
      `start: > ${english} ${leads} ${thai}`,
      ...[`${english}: counted`, `${leads}: counted`, `${thai}:`, 'counted:'],
    ),
  );

  expect(files.map(({ users, modules }) => [users, modules])).toEqual([
    [['start'], ['start']],
    [
      [english, leads],
      [english, 'counted', leads],
    ],
    [[thai], [thai]],
  ]);
});
