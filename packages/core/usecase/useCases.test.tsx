/*
 * Checks how the results of use cases travel from a stream to what a jotai store shows. A test
 * files a stream in `answers` under a word, and `FindUseCase` looks it up when it is invoked; with
 * a Subject the test decides when the answer arrives. Stores come from `storeWithContainer`,
 * because invoking a use case from an atom throws until a container is set. `AgentScope.empty()`
 * plays the change of agent, on which the container atom gets a new object and running requests
 * end.
 */
import { ConnectionFailure } from '@core/http';
import { createContainer } from '@core/injection';
import { AgentScope } from '@core/lifecycle';
import { failure, Loading, type Result, succeededOr, success } from '@core/result';
import { render, screen } from '@testing-library/react-native';
import { atom, createStore, Provider, useAtomValue } from 'jotai';
import { Text } from 'react-native';
import { EMPTY, type Observable, of, Subject, switchMap, throwError } from 'rxjs';
import {
  agentAtom,
  atomWithResult,
  HydrateAtoms,
  ObservableUseCase,
  requestAtoms,
  setUpContainer,
} from '.';

const onException = jest.fn();
/**
 * Shared by the tests and cleared only in the error cases, so a test has to set the words it uses.
 */
const answers = new Map<string, Observable<Result<string>>>();

class FindUseCase extends ObservableUseCase<[word: string], string> {
  execute(word: string) {
    const answer = answers.get(word);
    // Thrown by `execute` itself, before there is a stream. The `defer` in `invoke` turns it into
    // an error of the stream, which is why it still ends as a result.
    if (!answer) throw new Error(`nothing under ${word}`);
    return answer;
  }

  onException(...parameters: unknown[]) {
    onException(...parameters);
  }
}

function storeWithContainer() {
  const store = createStore();
  setUpContainer(store, createContainer());
  return store;
}

// Data that is falsy, such as 0 and false, must come through. A success without data, a loading
// and a failure give the fallback, 5.
test.each([
  [success(0), 0],
  [success(false), false],
  [success(), 5],
  [Loading, 5],
  [failure(new Error('no')), 5],
])('%j has the data or the fallback', (result, data) => {
  expect(succeededOr(result as Result, 5)).toBe(data);
});

// The last column is the number of calls to `onException`: a ConnectionFailure is one of the quiet
// failures and makes none. Without an answer, `execute` throws.
test.each([
  ['a lost connection', throwError(() => new ConnectionFailure()), 0],
  ['an unexpected error', throwError(() => new TypeError('odd')), 1],
  ['an error before there is a stream', undefined, 1],
])('%s becomes the last result', async (word, answer, reports) => {
  onException.mockClear();
  answers.clear();
  if (answer) answers.set(word, answer);

  const results: Result[] = [];
  // The promise of `forEach` would reject if the error left the use case, so reaching the next
  // line already proves that the stream completed.
  await new FindUseCase().invoke(word).forEach((result) => {
    results.push(result);
  });

  expect(results).toEqual([failure(expect.any(Error))]);
  expect(onException).toHaveBeenCalledTimes(reports);
  // `invoke` adds its own parameters after the exception and the reporter, so the word comes last.
  if (reports) expect(onException.mock.lastCall.at(-1)).toBe(word);
});

test('only the newest action reaches its result atom', () => {
  const slow = new Subject<Result<string>>();
  answers.set('slow', slow).set('fast', of(success('fast')));
  const words = new Subject<string>();
  const store = storeWithContainer();
  const found = atomWithResult((invoke) =>
    words.pipe(switchMap((word) => invoke(FindUseCase, word))),
  );

  // Mounts the atom, which subscribes it to `words`. A Subject does not repeat itself, so words
  // sent before this would be lost.
  store.sub(found, () => {});
  words.next('slow');
  words.next('fast');
  // `switchMap` left this stream when 'fast' came, so the late answer has no listener.
  slow.next(success('slow'));

  expect(store.get(found)).toEqual(success('fast'));
});

test('a cleared request brings the initial value back', () => {
  answers.set('here', of(success('here')));
  const request = atom<string | undefined>('here');
  const store = storeWithContainer();
  const found = atomWithResult((invoke, get) => {
    const word = get(request);
    return word ? invoke(FindUseCase, word) : EMPTY;
  });
  store.sub(found, () => {});

  expect(store.get(found)).toEqual(success('here'));
  // `build` read this atom while it ran, so it runs again. EMPTY completes without a value, which
  // leaves the initial one, here undefined.
  store.set(request, undefined);

  expect(store.get(found)).toBeUndefined();
});

test('an atom that the running stream reads does not start it anew', () => {
  answers.set('one', of(success('one'))).set('two', of(success('two')));
  const word = atom('one');
  const asks = new Subject<void>();
  const store = storeWithContainer();
  const found = atomWithResult((invoke, get) =>
    asks.pipe(switchMap(() => invoke(FindUseCase, get(word)))),
  );
  store.sub(found, () => {});
  // Only now does the stream call `get(word)`. `build` has returned by then, so the read goes
  // through the store and makes no dependency.
  asks.next();

  store.set(word, 'two');
  // A rebuilt stream would have dropped this result and shown undefined.
  expect(store.get(found)).toEqual(success('one'));

  asks.next();
  expect(store.get(found)).toEqual(success('two'));
});

test('the next agent sees no result of the one before', async () => {
  const seen = new Subject<Result<string>>();
  answers.set('mine', seen);
  const store = storeWithContainer();
  const found = atomWithResult((invoke) => invoke(FindUseCase, 'mine'), { initialValue: Loading });
  const leave = store.sub(found, () => {});
  seen.next(success('of Mei'));
  expect(store.get(found)).toEqual(success('of Mei'));
  // Nobody watches while the agent changes, so the read at the end has to notice the new agent by
  // itself.
  leave();

  await AgentScope.empty();

  // The new stream subscribes to the same Subject, which does not repeat 'of Mei', so the initial
  // value stands.
  expect(store.get(found)).toEqual(Loading);
});

test('a request runs once, also unwatched, until the next takes its place', async () => {
  const slow = new Subject<Result<string>>();
  // Loading is written to the result atom but is no outcome, so the promise waits for the success
  // after it.
  answers.set('slow', slow).set('fast', of<Result<string>[]>(Loading, success('fast')));
  const store = storeWithContainer();
  const [findAtom, foundAtom] = requestAtoms((invoke, word: string) => invoke(FindUseCase, word));

  // No one subscribes to either atom: the write alone starts the request.
  const overtaken = store.set(findAtom, 'slow');
  // Ends the first request before starting its own, so `overtaken` resolves with the default,
  // undefined.
  const newest = store.set(findAtom, 'fast');
  slow.next(success('slow'));

  expect(await Promise.all([overtaken, newest])).toEqual([undefined, success('fast')]);
  expect(store.get(foundAtom)).toEqual(success('fast'));
  store.set(findAtom, null);
  expect(store.get(foundAtom)).toBeUndefined();
});

test('an answer for what is no longer open is dropped', async () => {
  const late = new Subject<Result<string>>();
  answers.set('late', late);
  const store = storeWithContainer();
  const openAtom = atom({});
  const [findAtom, foundAtom] = requestAtoms(
    (invoke, word: string) => invoke(FindUseCase, word),
    openAtom,
  );
  const asked = store.set(findAtom, 'late');
  // Owners are compared by identity, so a second empty object is another owner.
  store.set(openAtom, {});
  // The owner is checked when the answer arrives and before it is written, so the stream ends
  // without touching the result atom.
  late.next(success('texts of another listing'));
  expect(await asked).toBeUndefined();
  expect(store.get(foundAtom)).toBeUndefined();
});

test('the next agent finds no draft, and no answer to what the one before asked for', async () => {
  const late = new Subject<Result<string>>();
  answers.set('late', late);
  const store = storeWithContainer();
  const [findAtom, foundAtom] = requestAtoms((invoke, word: string) => invoke(FindUseCase, word));
  const draft = agentAtom('');
  store.set(draft, 'I help families');
  const asked = store.set(findAtom, 'late');

  // Both guards apply here: the running request is ended, and the container atom holds a new
  // object, so the draft and the request that were kept belong to an earlier owner.
  await AgentScope.empty();
  late.next(success('of Mei'));

  expect(await asked).toBeUndefined();
  expect([store.get(draft), store.get(findAtom), store.get(foundAtom)]).toEqual([
    '',
    null,
    undefined,
  ]);
});

const name = atom('');
const greet = atom<(() => string) | null>(null);
const Greeting = () => <Text>{`${useAtomValue(greet)?.()} ${useAtomValue(name)}`}</Text>;

test('atoms are filled before the children render, also with a callback', () => {
  // Given to the atom inside another function, because jotai calls a function it is handed as an
  // updater. Passed bare, it would run and leave the text 'Hello' in the atom.
  const callback = () => 'Hello';

  render(
    <Provider>
      <HydrateAtoms
        atomValues={[
          [name, 'Mei'],
          [greet, () => callback],
        ]}
      >
        <Greeting />
      </HydrateAtoms>
    </Provider>,
  );

  expect(screen.getByText('Hello Mei')).toBeTruthy();
});
