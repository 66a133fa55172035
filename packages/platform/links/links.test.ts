import { Linking } from 'react-native';

test('the latest link that came while nobody listened is told to the first who does, once', async () => {
  const hear = jest.spyOn(Linking, 'addEventListener');
  const { links } = await import('./links');
  const [, arrive] = hear.mock.calls[0] ?? [];
  const receive = (url: string) => arrive?.({ url });
  receive('deskora://one');
  receive('deskora-sg://two');

  const first: string[] = [];
  const second: string[] = [];
  const leave = links.subscribe((url) => first.push(url));
  await Promise.resolve();
  links.subscribe((url) => second.push(url));
  await Promise.resolve();
  receive('deskora://three');
  leave();
  receive('deskora://four');

  expect([first, second]).toEqual([
    ['deskora://two', 'deskora://three'],
    ['deskora://three', 'deskora://four'],
  ]);
});
