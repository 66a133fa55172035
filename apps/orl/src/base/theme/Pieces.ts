import type { ViewStyle } from 'react-native';
import { Colors } from './Colors';
import { Tones } from './Tones';

const screen: ViewStyle = { flex: 1, backgroundColor: Tones.page };

/** Of forms and web pages. */
const whiteScreen: ViewStyle = { flex: 1, backgroundColor: Colors.white };

const card: ViewStyle = {
  padding: 16,
  borderWidth: 1,
  borderRadius: 12,
  borderColor: Tones.line,
  backgroundColor: Colors.white,
};

/** What most screens are made of: white cards on a quiet page. */
export const Pieces = { screen, whiteScreen, card };
