import {
  convertToMinutesSeconds,
  getMfaModeText,
  getVerifyMfaError,
  maskEmail,
  maskPhoneNumber,
} from './mfa';

const formatMessage = ({ id }: { id: string }, values?: object) =>
  values ? `${id} ${JSON.stringify(values)}` : id;

test.each([
  [maskPhoneNumber, '+6580001234', '****1234'],
  [maskPhoneNumber, '1234', '1234'],
  [maskPhoneNumber, undefined, ''],
  [maskEmail, 'j.doe@mail.example.com', 'j****@m****.example'],
  [maskEmail, '', ''],
])('%p hides all of %j but %j', (mask, text, expected) => {
  expect(mask(text)).toBe(expected);
});

test.each([
  [0, '0:00'],
  [59, '0:59'],
  [65, '1:05'],
  [300, '5:00'],
])('%i seconds are %s', (seconds, text) => {
  expect(convertToMinutesSeconds(seconds)).toBe(text);
});

test('a way of sending without a text is called by its name', () => {
  expect(['email', 'pigeon'].map((mode) => getMfaModeText(formatMessage, mode))).toEqual([
    'mfa.email_text',
    'pigeon',
  ]);
  expect(getMfaModeText(() => '', 'sms')).toBe('sms');
});

test.each([
  [
    { name: 'ACCOUNT_LOCKOUT', failedLoginAttemptInfo: { failedCount: 3 } },
    'mfa.error_message.ACCOUNT_LOCKOUT {"attempts":2}',
  ],
  [{ name: 'ACCOUNT_LOCKOUT' }, 'mfa.error_message.ACCOUNT_LOCKOUT {"attempts":5}'],
  [{ name: 'OTP_EXPIRED' }, 'mfa.error_message.OTP_EXPIRED {"attempts":5}'],
  [{ name: 'toString' }, 'generic.server.error.title'],
  [undefined, 'generic.server.error.title'],
])('the error %j reads %s', (error, text) => {
  expect(getVerifyMfaError(formatMessage, error)).toBe(text);
});
