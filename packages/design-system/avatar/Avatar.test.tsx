/*
 * Checks which picture an avatar chooses, where its crown sits and what `disabled` changes.
 * Picture sources are read from the props of the rendered `Image`; its absence means that the icon
 * is shown.
 */
import { HomeDoorHouseFill } from '@tessel/icons';
import { Tessel } from '@tessel/theme';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { Avatar, type AvatarProps } from './Avatar';
import { portraits } from './portraits';

const photo = 'http://host/agent.png';
const fallback = 'http://host/agency.png';

/** The picture shown, or nothing where the icon is. */
const picture = () => screen.UNSAFE_queryAllByType(Image)[0]?.props.source;

// A `fallback` alone shows the icon, because it only stands in for a photo that was given and
// failed.
test.each<[AvatarProps, string | undefined]>([
  [{}, undefined],
  [{ fallback }, undefined],
  [{ gender: 'female' }, portraits.female],
  [{ gender: 'undisclosed' }, portraits.neutral],
  [{ gender: 'female', src: photo }, photo],
])('an avatar given %j shows the best picture that it has', (props, source) => {
  render(<Avatar {...props} />);
  expect(picture()).toBe(source);
});

test.each<[AvatarProps, string | undefined]>([
  [{ fallback, gender: 'male' }, fallback],
  [{ gender: 'male' }, portraits.male],
  [{}, undefined],
])('a photo that does not load gives way, given %j', (props, source) => {
  const { rerender } = render(<Avatar {...props} src={photo} />);
  // Calls the error handler by hand, so the test needs no real loading; `act` lets the state
  // change render before the next check.
  act(() => screen.UNSAFE_getByType(Image).props.onError());
  expect(picture()).toBe(source);
  // A new address is tried afresh, although the one before it failed.
  rerender(<Avatar {...props} src="http://host/newer.png" />);
  expect(picture()).toBe('http://host/newer.png');
});

test('the crown stands off the corner of an angular avatar, the smallest has none', () => {
  const { rerender } = render(<Avatar shouldShowBadge shape="rectangle" />);
  const crown = () => screen.queryByLabelText('Avatar with badge');
  expect(screen.getByLabelText('Avatar')).toHaveStyle({ width: 83.2, height: 64 });
  const { right, top } = StyleSheet.flatten(crown()?.props.style);
  // The crown hangs out by a tenth of each side: 83.2 gives 8.32 to the right and 64 gives 6.4 at
  // the top. `closeTo` absorbs floating-point rounding.
  expect([right, top]).toEqual([expect.closeTo(-8.32), expect.closeTo(-6.4)]);

  rerender(<Avatar shouldShowBadge />);
  // On a round avatar the offset is minus zero times the side, which is -0, and Jest tells that
  // apart from 0.
  expect(crown()).toHaveStyle({ right: -0, top: -0, width: 16 });
  rerender(<Avatar shouldShowBadge size="xs" />);
  expect(crown()).toBeNull();
});

// `disabled` changes only the looks here, so the press must still reach `onClick`.
test('a disabled avatar is dimmed and can still be pressed', async () => {
  const onClick = jest.fn();
  render(<Avatar alt="Tan Wei Ling" disabled onClick={onClick} fallbackIcon={HomeDoorHouseFill} />);
  const avatar = screen.getByRole('img', { name: 'Tan Wei Ling' });
  expect(avatar).toHaveStyle({
    opacity: 0.5,
    backgroundColor: Tessel.create().color('fill/inactive/primary'),
  });
  await userEvent.press(avatar);
  expect(onClick).toHaveBeenCalledTimes(1);
});
