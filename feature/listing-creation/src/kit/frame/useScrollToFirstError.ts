import type { FormScrollViewRef } from '@platform/form-scroll-view';
import { focusOn } from '@platform/screen-reader/focus';
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import type { FieldRegistry } from './ScrollToErrorProvider';

type Field = Parameters<FieldRegistry['registerField']>;

/** Between the field and the upper edge of the list. */
const MARGIN = 16;

/** The registry of a step's fields, and the refs of its list and of the view with all of its fields. */
export function useScrollToFirstError() {
  const listRef = useRef<FormScrollViewRef>(null);
  const contentRef = useRef<View>(null);
  const [firstError, setFirstError] = useState<string>();
  const [registry] = useState((): FieldRegistry => {
    const fields = new Map<string, Field>();
    return {
      registerField: (...field) => fields.set(field[0], field),
      unregisterField: (name) => fields.delete(name),
      async scrollToFirstError() {
        setFirstError(undefined); // so that it is said again
        const wrong = [...fields.values()].filter(([, , hasError]) => hasError);
        const places = await Promise.all(
          wrong.map(([, view]) => topOf(view.current, contentRef.current)),
        );
        const top = Math.min(...places);
        if (!Number.isFinite(top)) return;

        listRef.current?.scrollTo({ y: Math.max(top - MARGIN, 0), animated: true });
        const [name, view, , input] = wrong[places.indexOf(top)] ?? [];
        setFirstError(name);
        if (input?.current) input.current.focus({ preventScroll: true });
        else if (view) focusOn(view.current);
      },
    };
  });
  return { listRef, contentRef, registry, firstError };
}

/** How far below the upper edge of the content a view lies. One that is gone lies endlessly far. */
const topOf = (view: View | null, content: View | null) =>
  new Promise<number>((resolve) => {
    const isGone = () => resolve(Number.POSITIVE_INFINITY);
    if (view && content) view.measureLayout(content, (_x, y) => resolve(y), isGone);
    else isGone();
  });
