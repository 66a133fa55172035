import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { TesselImage } from './TesselImage';

const view = () => screen.UNSAFE_getByType(Image);
const shown = () => view().props.source;
const fail = () => act(() => view().props.onError());

test('a picture that fails gives way to the fallback, a new one is tried again', () => {
  const image = (src: string) => <TesselImage src={src} fallback="http://host/other.png" />;
  const { rerender } = render(image('http://host/a.png'));
  expect(shown()).toEqual({
    uri: 'http://host/a.png',
    headers: { 'User-Agent': expect.any(String) },
  });

  fail();
  rerender(image('http://host/a.png'));
  expect(shown().uri).toBe('http://host/other.png');

  rerender(image('http://host/b.png'));
  expect(shown().uri).toBe('http://host/b.png');
  rerender(image('http://host/a.png'));
  expect(shown().uri).toBe('http://host/a.png');
});

test('without a fallback the failed picture stays', () => {
  render(<TesselImage src="http://host/a.png" />);
  fail();
  expect(shown().uri).toBe('http://host/a.png');
});

test('a picture is square with square corners unless asked otherwise', () => {
  const { rerender } = render(<TesselImage src="a.png" />);
  const style = () => StyleSheet.flatten(view().props.style);
  expect(style()).toMatchObject({ aspectRatio: 1, borderRadius: undefined });
  rerender(<TesselImage src="a.png" aspectRatio="auto" shouldHaveBorderRadius />);
  expect(style()).toMatchObject({ aspectRatio: undefined, borderRadius: 8 });
});
