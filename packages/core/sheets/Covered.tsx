import { type Focusable, focusOn, hidden, remembering } from '@platform/screen-reader/focus';
import { type PropsWithChildren, type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props extends PropsWithChildren {
  /** Lies over the page. */
  layer: ReactNode;
  /** Off: the page stays within reach, as beneath a sheet that slides away. */
  isModal?: boolean;
}

/**
 * A page and what may lie over it. Meanwhile no screen reader and no keyboard gets to the page. Who was
 * there is led to the layer, and back again afterwards.
 */
export function Covered({ layer, isModal = !!layer, children }: Props) {
  const top = useRef<View>(null);
  const last = useRef<Focusable>(null);

  const hidesPage = isModal && !!children;
  useEffect(() => {
    if (!hidesPage) return;
    focusOn(top.current);
    return () => focusOn(last.current);
  }, [hidesPage]);

  return (
    <>
      {children && (
        // Never left out by the phone: its screens would be taken down and put up again.
        <View
          collapsable={false}
          style={styles.page}
          {...remembering(last)}
          {...(isModal && hidden)}
        >
          {children}
        </View>
      )}
      {/* Beneath an empty layer, too, browsers scroll less smoothly. */}
      {layer && (
        <View ref={top} collapsable={false} tabIndex={-1} style={styles.layer}>
          {layer}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none', outlineWidth: 0 },
});
