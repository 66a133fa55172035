/*
 * Checks the card's default look, and how its props and the theme change it, on the style that
 * ends up on the rendered element. Colours are looked up by token, while lengths are compared as
 * plain numbers.
 */
import { orlentaTheme } from '@tessel/orlenta-theme';
import { createProvider, Tessel } from '@tessel/theme';
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Card, type CardProps } from './Card';

const { color } = Tessel.create();
const OrlentaProvider = createProvider({ theme: { light: orlentaTheme } });

/**
 * Flattening merges the style array in order, so a later entry wins as it does on screen.
 */
const styleOf = (card: CardProps, Provider = createProvider()) => {
  render(<Card testID="card" {...card} />, { wrapper: Provider });
  return StyleSheet.flatten(screen.getByTestId('card').props.style);
};

test('a card is quiet and flat unless asked otherwise', () => {
  const plain = styleOf({});
  expect(plain).toMatchObject({
    backgroundColor: color('fill/neutral/secondary'),
    borderColor: color('border/active/secondary'),
    borderRadius: 12,
    padding: 16,
  });
  expect(plain.boxShadow).toBeUndefined();
  expect(styleOf({ variant: 'secondary' }).backgroundColor).toBe(color('fill/neutral/primary'));
  expect(styleOf({ type: 'elevated' }).boxShadow).toHaveLength(1);
  // The caller's style stands behind the card's own, so 0 replaces the padding of 16.
  expect(styleOf({ style: { padding: 0 } }).padding).toBe(0);
  expect(styleOf({}, OrlentaProvider).borderRadius).toBe(8);
});
