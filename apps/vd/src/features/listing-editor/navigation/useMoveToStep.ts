import { useStore } from '@vd/shell/hooks';
import { Keyboard } from 'react-native';
import { useSaveListing } from '../hooks/useSaveListing';
import { Screen } from '../rules/editorEnums';
import { editListingOf } from '../stores/editListingOf';
import { editorSteps } from './editorSteps';

interface Navigation {
  isFocused(): boolean;
  navigate(route: string): void;
}

/** These show the listing as the service has it. */
const needsSaved: readonly Screen[] = [Screen.Media, Screen.Summary];

/** Goes to another step once the present one is in order. Otherwise the agent stays, and sees why. */
export function useMoveToStep(navigation: Navigation, isEditListing: boolean) {
  const editor = editListingOf(useStore());
  const { save } = useSaveListing();

  return async (route: string) => {
    const step = editorSteps[route];
    if (!step) return;
    if (needsSaved.includes(step) && editor.hasUnsavedData) {
      const isSaved = await save().then(
        () => true,
        () => false,
      );
      if (!isSaved || !navigation.isFocused()) return;
    } else if (isEditListing && !editor.currentScreen.validateBeforeSave(editor.listing)) {
      return;
    }
    Keyboard.dismiss();
    await editor.moveToScreen(step, () => {
      editor.summaryScreen.handleEnablePostOnOrl(false);
      navigation.navigate(route);
    });
  };
}
