import { placeTooltip } from '@orl/kit/placeTooltip';
import { useRef, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';

const margin = 16;

/** Places a bubble right below an element, at which its arrow points. */
export function useBubblePlace() {
  const anchor = useRef<View>(null);
  const { width: windowWidth } = useWindowDimensions();
  const [{ center, top }, setAnchor] = useState({ center: 0, top: 0 });
  const { left, arrow } = placeTooltip(center, windowWidth, margin);

  const measure = (then = () => {}) =>
    anchor.current?.measureInWindow((x, y, width, height) => {
      setAnchor({ center: x + width / 2, top: y + height });
      then();
    });

  return {
    anchor,
    measure,
    place: {
      containerStyle: { left, top },
      arrowType: 'top' as const,
      arrowPosition: { left: arrow },
    },
  };
}
