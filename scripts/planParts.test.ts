import { planParts } from './planParts';

/** Modules by name: "shell: button > leads" imports `button`, and opens `leads` later. */
const modulesOf = (...lines: string[]) =>
  new Map(
    lines.map((line) => {
      const [name = '', uses = ''] = line.split(':');
      const [imports = [], opens = []] = uses.split('>').map((names) => names.match(/\w+/g) ?? []);
      return [name, { size: name === 'charts' ? 100_000 : 100, imports, opens }];
    }),
  );

test('a part brings what is not there yet, and shares only what is large', () => {
  const files = planParts(
    'start',
    modulesOf(
      'start: react > shell login',
      'shell: button > leads insights',
      'login: button date',
      'leads: button react date charts > details',
      'insights: date charts',
      'details: date map > leads',
      ...['react:', 'button:', 'date:', 'map:', 'charts:'],
    ),
  );

  const contents = files.map(({ users, modules }) => [users.join(), modules.toSorted()]);
  expect(Object.fromEntries(contents)).toEqual({
    start: ['react', 'start'],
    shell: ['button', 'shell'],
    login: ['button', 'date', 'login'],
    leads: ['date', 'leads'],
    insights: ['date', 'insights'],
    details: ['details', 'map'],
    'leads,insights': ['charts'],
  });
});
