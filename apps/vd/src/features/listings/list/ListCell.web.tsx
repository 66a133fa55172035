import { type Ref, useImperativeHandle, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

type Size = Pick<HTMLElement, 'clientWidth' | 'clientHeight'>;

/**
 * A row of the list. A browser says that whatever lies beneath another screen has no size; the list would
 * take that for the size of the rows to come. So a row keeps its last size in mind.
 */
export function ListCell({ ref, ...view }: ViewProps & { ref?: Ref<Size> }) {
  const element = useRef<View & Size>(null);
  const last = useRef<Size>({ clientWidth: 0, clientHeight: 0 });
  useImperativeHandle(ref, () => {
    const measure = () => {
      const { clientWidth = 0, clientHeight = 0 } = element.current ?? {};
      if (clientHeight > 0) last.current = { clientWidth, clientHeight };
      return last.current;
    };
    return {
      get clientWidth() {
        return measure().clientWidth;
      },
      get clientHeight() {
        return measure().clientHeight;
      },
    };
  }, []);
  return <View {...view} ref={element} />;
}
