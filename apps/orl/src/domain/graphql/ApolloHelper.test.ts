import { VerifyAccountExpired } from '@orl/domain/session/VerifyAccountExpired';
import { ApolloHelper, consolidateError } from './ApolloHelper';

const mockShown: object[] = [];
jest.mock('@platform/dialogs', () => ({ showDialog: (dialog: object) => mockShown.push(dialog) }));

const values = [
  { code: 1, description: 'Sale' },
  { code: 2, description: 'Rent' },
];
const general = 'Something went wrong. Please try again.';
const expired = { message: 'x', statusCode: 403, errors: ['EXPIRY_CUSTOMER'] };
const expiredText = 'Your account has expired. Please renew your subscription.';

test('codes and their places in a list stand for each other', () => {
  expect([-999, 0, 1, 2, null].map((index) => ApolloHelper.codeOfIndex(values, index))).toEqual([
    null,
    1,
    2,
    null,
    null,
  ]);
  expect(ApolloHelper.indicesOfCodes(values, [2, 3])).toEqual([1]);
  expect(ApolloHelper.codesOfIndices(values, [1, 0])).toEqual([2, 1]);
  expect(ApolloHelper.descriptionOfCode(values, 2)).toBe('Rent');
  expect(ApolloHelper.descriptionOfCode(values, 7)).toBe(7);
  expect(ApolloHelper.referencesOfType([{ name: 'channels', values }], 'bedrooms')).toEqual([]);
});

test.each([
  [{ graphQLErrors: [{ message: 'Not now' }, expired] }, 'Not now', `Not now\n${expiredText}`],
  [{ graphQLErrors: [expired] }, expiredText, expiredText],
  [
    { networkError: { message: 'x', statusCode: 401 } },
    'Please log in again.',
    'Please log in again.',
  ],
  [{ networkError: { message: 'x' } }, general, general],
])('%j tells the agent "%s"', (failure, shown, whole) => {
  const close = jest.fn();
  mockShown.length = 0;

  ApolloHelper.handleError(failure, close);

  expect(mockShown).toEqual([
    { title: 'Sorry', message: shown, buttons: [{ text: 'OK', onPress: close }] },
  ]);
  expect(ApolloHelper.getErrorMessage(failure)).toBe(whole);
});

test('an error that no operation caused is not shown; a text is', () => {
  mockShown.length = 0;
  ApolloHelper.handleError({});
  ApolloHelper.handleError('No photo');
  expect(mockShown).toMatchObject([{ title: 'Sorry', message: 'No photo' }]);
});

test('several codes make one text', () => {
  expect(consolidateError(403, ['EXPIRY_CUSTOMER', 'NEW'])).toEqual({
    errorTitle: '\n',
    errorMessage: `${expiredText}\n${general}`,
  });
  expect(consolidateError(0, ['NEW'])).toEqual({ errorTitle: '', errorMessage: '' });
});

test.each([
  [{ graphQLErrors: [expired] }, true],
  [{ graphQLErrors: [{ message: 'x' }] }, false],
  [undefined, false],
])('%j says that the account has expired: %s', (failure, isExpired) => {
  expect(VerifyAccountExpired(failure)).toBe(isExpired);
});
