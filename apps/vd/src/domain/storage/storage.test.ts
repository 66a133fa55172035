import { deviceStorage } from '@platform/storage';
import { AgentSessionDetails } from './AgentSessionDetails';
import { Storage } from './Storage';

beforeEach(() => Storage.clearAll());

test.each([
  ['"abc"', 'abc'],
  ['abc', 'abc'],
  ['123', 123],
  ['{"a":[1]}', { a: [1] }],
  ['', undefined],
])('the item %j is read as %j', async (text, value) => {
  await deviceStorage.setItem('item', text);

  expect(await Storage.getItem('item')).toEqual(value);
  expect(await Storage.removeItem('item')).toBe(text !== '');
  expect(await Storage.removeItem('item')).toBe(false);
});

test('a session is counted once for each tracking id', async () => {
  const counts = [await new AgentSessionDetails('a').getAgentSessionsCount()];
  for (const id of ['a', 'a', 'b', 'a']) {
    const session = new AgentSessionDetails(id);
    await session.setAgentSessionsCount();
    counts.push(await session.getAgentSessionsCount());
  }

  expect(counts).toEqual([0, 1, 1, 2, 3]);
});
