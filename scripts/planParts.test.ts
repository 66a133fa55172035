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
        size: name === 'charts' ? 100_000 : 100,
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
      'start: react > shell login',
      'shell: kit.button > leads insights',
      'login: kit.button kit.date',
      'leads: kit.button react kit charts > details',
      'insights: date charts',
      'details: kit.date kit.map > leads',
      'kit= button date',
      ...['react:', 'button:', 'date:', 'map:', 'charts:'],
    ),
  );

  const contents = files.map(({ users, modules }) => [users.join(), modules.toSorted()]);
  expect(Object.fromEntries(contents)).toEqual({
    start: ['react', 'start'],
    shell: ['button', 'kit', 'shell'],
    login: ['button', 'date', 'kit', 'login'],
    leads: ['date', 'leads'],
    insights: ['date', 'insights'],
    details: ['details'],
    'leads,insights': ['charts'],
  });
});
