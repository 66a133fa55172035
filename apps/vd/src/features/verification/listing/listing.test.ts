import { englishForSingapore } from '@vd/app/texts/loaders';
import { createFormatMessage } from '@vd/base/locale/createFormatMessage';
import { getVLStatusText } from '@vd/domain/verification/status/getVLStatusText';
import { getVLStatus } from '@vd/domain/verification/status/VerifiedListingStatus';
import { validateFile } from './upload/useDocuments';

const hour = 60 * 60_000;
const within = (days: number, hours = 1) =>
  new Date(Date.now() + (days * 24 + hours) * hour).toISOString();

test.each([
  [{ verificationStatus: 'approved' }, 'verified'],
  [{ verificationStatus: 'verified', verificationExpiryDate: within(11) }, 'verified'],
  [{ verificationStatus: 'verified', verificationExpiryDate: within(10, 23) }, 'expiringSoon'],
  [{ verificationStatus: 'verified', verificationExpiryDate: within(-3) }, 'expiringSoon'],
  [{ verificationStatus: 'renew' }, 'inReview'],
  [{ verificationStatus: 'renew', isVerified: true }, 'renew'],
  [{ verificationStatus: 'unheard of' }, undefined],
  [{}, undefined],
])('a listing with %j is %s', (listing, status) => {
  expect(getVLStatus({ id: 1, ...listing })).toBe(status);
});

describe('in words', () => {
  let formatMessage: ReturnType<typeof createFormatMessage>;
  beforeAll(async () => {
    formatMessage = createFormatMessage(await englishForSingapore());
  });

  test.each([
    [within(1), 'Verification ends in 1 day'],
    [within(4), 'Verification ends in 4 days'],
    [within(-3), 'Verification ends in 0 days'],
    [undefined, 'Verification ends soon'],
  ])('a verification until %s reads "%s"', (date, text) => {
    expect(getVLStatusText('expiringSoon', date, formatMessage)).toBe(text);
  });

  const limit = 10 * 1024 * 1024;
  test.each([
    [limit, 'application/pdf', undefined],
    [limit + 1, 'application/pdf', 'This file is larger than 10MB.'],
    [0, 'image/jpg', undefined],
    [0, 'image/heic', "This type of file can't be used."],
    [0, '', "This type of file can't be used."],
  ])('a file of %d bytes and type "%s": %s', (size, type, refusal) => {
    expect(validateFile({ uri: '', name: '', size, type }, formatMessage)).toBe(refusal);
  });
});
