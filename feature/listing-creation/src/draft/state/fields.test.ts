import { phone } from '@core/i18n/format';
import { failure, type Result, success } from '@core/result';
import { waitFor } from '@testing-library/react-native';
import { EMPTY, of, Subject } from 'rxjs';
import { listingCreationIdAtom } from '../../base/parameterAtoms';
import { openDraft } from '../testing/openDraft';
import { checkBy } from './checkOf';
import { inputOf } from './inputOf';
import { nextOf } from './nextOf';
import { integerOf, numberOf } from './numberOf';
import { endPauses, pauses } from './pauses';
import { setterOf } from './setterOf';

const SetStreetUseCase = setterOf('street', 'updateStreet');
const noStreet = new Error('no street');

describe('a field', () => {
  const checked = jest.fn();
  const [check, checkedAtom] = checkBy((draftId) => {
    checked(draftId);
    return of(failure(noStreet));
  });
  const [enterAtom, enteredAtom] = inputOf(SetStreetUseCase, check);

  async function openField() {
    checked.mockClear();
    const wizard = await openDraft();
    const leave = wizard.store.sub(enteredAtom, () => {});
    wizard.store.sub(checkedAtom, () => {});
    return { ...wizard, leave };
  }

  test('writes what is entered, and is checked once the newest value is written', async () => {
    const { store, draft, id } = await openField();
    expect([store.get(enteredAtom), store.get(checkedAtom)]).toEqual([undefined, undefined]);

    store.set(enterAtom, 'Orchard Road');
    store.set(enterAtom, 'Hill Street');

    await waitFor(() => expect(store.get(checkedAtom)).toEqual(failure(noStreet)));
    expect(store.get(enteredAtom)).toEqual(success());
    expect((await draft()).street).toBe('Hill Street');
    expect(checked.mock.calls).toEqual([[id]]);
  });

  test('is checked after a failed write, too', async () => {
    const { store } = await openField();
    store.set(listingCreationIdAtom, 'gone');

    store.set(enterAtom, 'Hill Street');

    await waitFor(() => expect(checked).toHaveBeenCalledWith('gone'));
    expect(store.get(enteredAtom)).toEqual(failure(expect.any(Error)));
  });

  test('is checked again when it shows again with an error', async () => {
    const { store } = await openDraft();
    let outcome: Result = failure(noStreet);
    const [ownCheck, outcomeAtom] = checkBy(() => of(outcome));
    const visit = () => store.sub(outcomeAtom, () => {});
    const leave = visit();
    ownCheck.next();
    leave();

    outcome = success();
    visit();

    expect(store.get(outcomeAtom)).toEqual(success());
  });

  test('forgets its error with the draft', async () => {
    const { store } = await openField();
    check.next();
    expect(store.get(checkedAtom)).toEqual(failure(noStreet));

    store.set(listingCreationIdAtom, 'next');

    expect(store.get(checkedAtom)).toBeUndefined();
  });
});

test('typing is written once it pauses, when the agent goes on, or when the field is left', () => {
  jest.useFakeTimers();
  const typed = new Subject<string>();
  const passed: string[] = [];
  const leave = jest.fn(() => EMPTY);
  const field = typed.pipe(pauses(300, leave)).subscribe((text) => passed.push(text));

  for (const text of ['1', '12', '120']) {
    typed.next(text);
    jest.advanceTimersByTime(100);
  }
  jest.advanceTimersByTime(199);
  expect(passed).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(passed).toEqual(['120']);

  typed.next('1200');
  endPauses();
  expect(passed).toEqual(['120', '1200']);

  typed.next('12000');
  field.unsubscribe();
  expect(leave.mock.calls).toEqual([['12000']]);
  jest.useRealTimers();
});

describe('the way on from a step', () => {
  async function openStep() {
    const verdicts = [new Subject<Result>(), new Subject<Result>()];
    const fields = jest.fn();
    const checks = verdicts.map((verdict) => checkBy(() => verdict)[0]);
    for (const check of checks) check.subscribe(fields);
    const [nextAtom, heldBackAtom] = nextOf(checks);
    const { store } = await openDraft();
    store.sub(heldBackAtom, () => {});
    return {
      fields,
      goOn: (then?: () => void) => store.set(nextAtom, then),
      isHeldBack: () => store.get(heldBackAtom),
      answer: (...results: Result[]) =>
        results.forEach((result, index) => {
          verdicts[index]?.next(result);
          verdicts[index]?.complete();
        }),
    };
  }

  test.each<[results: Result[], isHeldBack: boolean]>([
    [[success(), success(false)], false],
    [[success(), failure(noStreet)], true],
  ])('%j: held back %s', async (results, isHeldBack) => {
    const step = await openStep();
    const then = jest.fn();

    step.goOn(then);
    expect(step.fields).toHaveBeenCalledTimes(2);
    expect(step.isHeldBack()).toBeUndefined();
    step.answer(...results);

    expect(step.isHeldBack()).toBe(isHeldBack);
    expect(then).toHaveBeenCalledTimes(isHeldBack ? 0 : 1);
  });

  test('of two presses only the second goes on', async () => {
    const step = await openStep();
    const [first, second] = [jest.fn(), jest.fn()];

    step.goOn(first);
    step.goOn(second);
    step.answer(success(), success());

    expect(first).not.toHaveBeenCalled();
    expect(second).toHaveBeenCalledTimes(1);
  });
});

test.each([
  ['12.5', 12, 12.5],
  ['1,200', 1200, 1200],
  ['0', 0, 0],
  ['', null, null],
  [undefined, null, null],
  ['.', null, null],
])('%j typed is %j as a whole number, %j as a number', (text, integer, number) => {
  expect([integerOf(text), numberOf(text)]).toEqual([integer, number]);
});

test('a phone whose keypad has a comma for decimals is understood', () => {
  jest.replaceProperty(phone, 'locale', 'de');
  expect([numberOf('3,5'), numberOf('3.5')]).toEqual([3.5, 3.5]);
  jest.restoreAllMocks();
});
