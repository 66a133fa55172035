import type { Screen } from '@vd/domain/reference-data/editorEnums';
import { useStore } from '@vd/domain/useStore';
import { useCallback } from 'react';
import { Keyboard } from 'react-native';
import { editListingOf } from '../stores/editListingOf';
import { nextField } from './nextField';

/** Leads on from the field that the agent has filled in. */
export function useFocusNextField(step: Screen, fieldId?: string) {
  const editor = editListingOf(useStore());
  const handleSubmitEditing = useCallback(() => {
    const next = fieldId && nextField(editor.getScreen(step).fields, fieldId, editor.listing);
    if (next) next.ref.current?.focus();
    else Keyboard.dismiss();
  }, [editor, step, fieldId]);
  return { handleSubmitEditing };
}
