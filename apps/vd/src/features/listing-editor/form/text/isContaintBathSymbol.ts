import { Platform } from 'react-native';
import { containsSymbol } from './containsSymbol';

/** On Android the fonts of the app have no baht sign. */
export const isContaintBathSymbol = (text?: string) =>
  !!text && Platform.OS === 'android' && containsSymbol(['฿'], text);
