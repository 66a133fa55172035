import { type Focusable, focusOn, hidden, remembering } from '@platform/screen-reader/focus';
import {
  createContext,
  type PropsWithChildren,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useRef,
} from 'react';
import { StyleSheet, View } from 'react-native';

interface Props extends PropsWithChildren {
  /** Lies over the page. */
  layer: ReactNode;
  /** Of the layer, which is new with each drawing: one that takes the place of another has another key. */
  layerKey?: string;
  /** Off: the page stays within reach, as beneath a sheet that slides away. */
  isModal?: boolean;
}

/** Tells the pages around a covered one who was there last. */
const aroundContext = createContext((_last: Focusable | null) => {});

/**
 * A page and what may lie over it. Meanwhile no screen reader and no keyboard gets to the page. Who was
 * there is led to the layer, and back again afterwards.
 */
export function Covered({ layer, layerKey, isModal = !!layer, children }: Props) {
  const top = useRef<View>(null);
  const last = useRef<Focusable>(null);
  const tellAround = useContext(aroundContext);
  const tell = useCallback(
    (view: Focusable | null) => {
      last.current = view;
      tellAround(view);
    },
    [tellAround],
  );

  const hidesPage = isModal && !!children;
  // biome-ignore lint/correctness/useExhaustiveDependencies: who was in the layer before is led on
  useEffect(() => {
    if (hidesPage) focusOn(top.current);
  }, [hidesPage, layerKey]);
  useEffect(() => {
    if (!hidesPage) return;
    return () => {
      focusOn(last.current);
      // They know a button of the layer, which has gone: what it asks may still lie over them.
      tellAround(last.current);
    };
  }, [hidesPage, tellAround]);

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
          <aroundContext.Provider value={tell}>{children}</aroundContext.Provider>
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
