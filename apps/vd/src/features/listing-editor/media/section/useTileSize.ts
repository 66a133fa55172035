import { useWindowDimensions } from 'react-native';

const MARGIN = 16;
const GAP = 12;
const SMALLEST = 96;

/** Tiles fill the width of the phone, three in a row or more. */
export function useTileSize() {
  const width = useWindowDimensions().width - 2 * MARGIN + GAP;
  const columns = Math.max(3, Math.floor(width / (SMALLEST * 1.5)));
  return Math.floor(width / columns) - GAP;
}
