import { Linking, Platform } from 'react-native';
import { callNumber, DeeplinkLine, DeeplinkWhatsapp, sendEmail } from '.';

const openURL = jest.spyOn(Linking, 'openURL');
const opened = () => openURL.mock.calls.map(([address]) => address);

beforeEach(() => {
  openURL.mockReset();
  openURL.mockResolvedValue(undefined);
});

test.each([
  ['+65 9123 4567', 'tel:+6591234567'],
  ['(02) 123-45.67', 'tel:(02)123-45.67'],
  ['*21*999# ,1;2', 'tel:2199912'],
  ['9123 4567 (6pm) / 9876 5432', 'tel:91234567'],
  ['Home 6123 4567, mobile + 65\t9123 4567 ext. 12', 'tel:+6591234567'],
  ['+44 (0)20 7946 0958', 'tel:+442079460958'],
  ['[+60] (12)-(345 6789) / 90', 'tel:+60(12)-(3456789'],
  ['03/1234 5678', 'tel:0312345678'],
  ['9123/4567 6-9pm', 'tel:91234567'],
  ['02-123-4567 ต่อ 21', 'tel:02-123-4567'],
])('dials %j as %s', async (number, address) => {
  await callNumber(number);

  expect(opened()).toEqual([address]);
});

test.each([
  ["mei.o'neil+homes@example.com", "mailto:mei.o'neil+homes@example.com"],
  ['a@b.co,c@d.co?cc=e@f.co&body=x%20y', 'mailto:a@b.co%2Cc@d.co%3Fcc%3De@f.co%26body%3Dx%2520y'],
])('writes to %j at %s', async (address, expected) => {
  await sendEmail(address);

  expect(opened()).toEqual([expected]);
});

test.each([
  [{ phone: '+65 9123 4567', message: 'Hi%20Mei' }, 'text=Hi%20Mei&phone=+6591234567'],
  [{ whatsappUsername: 'mei&text=x' }, 'text=&username=mei%26text%3Dx'],
  [{ phone: '1', message: 'Hi & bye?phone=2' }, 'text=Hi%20%26%20bye%3Fphone%3D2&phone=1'],
])('chats with %j', async (chat, query) => {
  await DeeplinkWhatsapp.link(chat);

  expect(opened()).toEqual([`whatsapp://send?${query}`]);
});

test('an agent without the app is led to its store page, and a missing store is no failure', async () => {
  openURL.mockRejectedValue(new Error('no app'));

  await DeeplinkLine.link({ lineId: 'mei' });
  jest
    .spyOn(Platform, 'select')
    .mockImplementation((choices) => ('android' in choices ? choices.android : undefined));
  await DeeplinkWhatsapp.link({ phone: '1' });

  expect(opened()).toEqual([
    'line://ti/p/~mei',
    'itms-apps://apps.apple.com/us/app/apple-store/443904275?mt=8',
    'whatsapp://send?text=&phone=1',
    'market://details?id=com.whatsapp',
  ]);
});
