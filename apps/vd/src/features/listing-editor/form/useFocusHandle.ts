import { type Ref, useImperativeHandle } from 'react';
import { Keyboard } from 'react-native';
import type { FieldControlHandle } from './FieldControlProps';

/** What a control does when it is its turn. One that is not typed in closes the keyboard. */
export const useFocusHandle = (
  ref?: Ref<FieldControlHandle>,
  focus: () => void = Keyboard.dismiss,
) => useImperativeHandle(ref, () => ({ focus }), [focus]);
