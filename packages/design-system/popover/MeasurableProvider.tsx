import { cloneElement, type ReactElement, type Ref, useEffect, useRef } from 'react';
import { StatusBar, type View } from 'react-native';
import type { Measure } from './Measure';

/** What a child must accept to be measured. */
export type Measurable = ReactElement<{ ref?: Ref<View>; onLayout?: () => void }>;

type MeasurableProviderProps = {
  children: Measurable;
  /** Asks for a new measure, as a scrolled view has moved without a layout. */
  isMeasureChanged?: boolean;
  /** Counts from the top of the screen where the phone counts from below its status bar. */
  shouldUseTopInsets?: boolean;
  onMeasure: (measure: Measure) => void;
};

/** Reports where in the window its child stands. */
export function MeasurableProvider({
  children,
  isMeasureChanged = false,
  shouldUseTopInsets = false,
  onMeasure,
}: MeasurableProviderProps) {
  const view = useRef<View>(null);

  const measure = () => {
    const inset = shouldUseTopInsets ? (StatusBar.currentHeight ?? 0) : 0;
    view.current?.measureInWindow((x, y, width, height) =>
      onMeasure({ x, y: y + inset, width, height }),
    );
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: `measure` changes with these two alone
  useEffect(() => {
    if (!isMeasureChanged) return undefined;
    const frame = requestAnimationFrame(measure);
    return () => cancelAnimationFrame(frame);
  }, [isMeasureChanged, onMeasure, shouldUseTopInsets]);

  return cloneElement(children, { ref: view, onLayout: measure });
}
