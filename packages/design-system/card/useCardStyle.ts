/*
 * Derives the margins of a card's parts from the theme's spacing. useCardStyle calls a hook, so it
 * has to run during a component's render.
 */
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';

const partStyles = oncePerTheme(({ spacing }) => {
  const gap = spacing('x2');
  return StyleSheet.create({
    cardHeaderStyle: { marginBottom: gap, alignSelf: 'flex-start' },
    cardFooterStyle: { marginTop: gap, alignSelf: 'flex-start' },
    cardTitleStyle: { alignSelf: 'flex-start' },
    cardBodyStyle: { marginVertical: gap },
  });
});

export const useCardStyle = () => partStyles(useTessel());
