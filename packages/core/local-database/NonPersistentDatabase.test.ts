import * as sqlite from 'expo-sqlite';
import { NonPersistentDatabase, UserDao } from '.';
import { userTableScheme } from './entities/UserEntity';

const named = (id: string, umstid: string) => (user: { id: string; umstid: string }) => {
  user.id = id;
  user.umstid = umstid;
};

test('a writer block that fails leaves nothing behind and holds nobody up', async () => {
  const database = new NonPersistentDatabase('app');
  const users = new UserDao(database);
  await users.upsert('1', named('1', 'before'));

  const failing = [
    database.write(async (rows) => {
      await rows.update(userTableScheme, '1', named('1', 'after'));
      await rows.create(userTableScheme, named('2', 'new'));
      throw new Error('changed my mind');
    }),
    // SQLite refuses the second row, which has the id of the first.
    database.write((rows) => rows.createAll(userTableScheme, [named('3', 'a'), named('3', 'b')])),
  ];
  await expect(failing[0]).rejects.toThrow('changed my mind');
  await expect(failing[1]).rejects.toThrow('UNIQUE');

  await users.upsert('4', named('4', 'next'));
  const stored = await database.read((rows) => rows.fetch(userTableScheme));
  expect(stored.map(({ id, umstid }) => [id, umstid])).toEqual([
    ['1', 'before'],
    ['4', 'next'],
  ]);
});

test('nobody sees a writer block before it has ended', async () => {
  const database = new NonPersistentDatabase('app');
  const seen: number[] = [];
  const count = () => database.read((rows) => rows.count(userTableScheme));
  const block = (id: string) =>
    database.write(async (rows) => {
      await rows.create(userTableScheme, named(id, 'a'));
      await new Promise((resolve) => setTimeout(resolve, 5));
      seen.push(await rows.count(userTableScheme));
      await rows.create(userTableScheme, named(`${id}b`, 'b'));
    });

  const [, first, , second] = await Promise.all([block('1'), count(), block('2'), count()]);

  expect([first, second]).toEqual([2, 4]);
  expect(seen).toEqual([1, 3]);
});

test('rows and counts are followed until the row goes', async () => {
  const database = new NonPersistentDatabase('app');
  const users = new UserDao(database);
  const allIsRead = () => database.read(async () => {});
  const seen: unknown[] = [];
  users.observeUserCount('1').subscribe((count) => seen.push(count));
  const missing = jest.fn();
  users.observeUser('1').subscribe({ error: missing });
  await allIsRead();

  await users.upsert('1', named('1', 'a'));
  await allIsRead();
  users.observeUser('1').subscribe({
    next: ({ umstid }) => seen.push(umstid),
    complete: () => seen.push('end'),
  });
  await users.upsert('1', named('another id', 'b'));
  await users.upsert('2', named('2', 'of another'));
  await users.upsert('1', named('1', 'b'));
  await users.delete('1');
  await allIsRead();

  expect(seen).toEqual([0, 1, 'a', 'b', 'b', 'end', 0]);
  expect(missing).toHaveBeenCalledTimes(1);
  await expect(users.delete('1')).rejects.toThrow('No row 1');
});

test('SQLite opens with the first change, and again after it could not', async () => {
  const open = jest.spyOn(sqlite, 'openDatabaseAsync');
  const database = new NonPersistentDatabase('app');
  const users = new UserDao(database);

  await database.write((rows) => database.reset(rows));
  expect(await database.read((rows) => rows.fetch(userTableScheme))).toEqual([]);
  expect(open).not.toHaveBeenCalled();

  open.mockRejectedValueOnce(new Error('no memory'));
  await expect(users.upsert('1', named('1', 'a'))).rejects.toThrow(
    'Database app: Error: no memory',
  );

  await users.upsert('1', named('1', 'a'));
  expect(await database.read((rows) => rows.count(userTableScheme))).toBe(1);
  await database.write((rows) => database.reset(rows));
  expect(await database.read((rows) => rows.count(userTableScheme))).toBe(0);
});

test('each launch has a schema of its own', () => {
  jest.useFakeTimers({ now: 1_700_000_000_000 });
  const first = new NonPersistentDatabase('app');
  jest.advanceTimersByTime(1);
  const second = new NonPersistentDatabase('app');
  jest.useRealTimers();

  expect([first.schema.version, second.schema.version]).toEqual([
    1_700_000_000_000, 1_700_000_000_001,
  ]);
});
