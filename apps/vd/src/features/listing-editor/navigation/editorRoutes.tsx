import { EDIT_LISTING_TABS } from '@vd/shell/constants/routes';
import type { Routes } from '@vd/shell/navigation/Routes';
import { editorMediaRoutes } from '../media/mediaRoutes';
import { EditorActions } from './EditorActions';
import { EditorCloseButton } from './EditorCloseButton';
import { EditorTabs } from './EditorTabs';
import { EditorTitle } from './EditorTitle';

/** What the editor shows: its steps, and what opens over them. */
export const editorRoutes: Routes = {
  [EDIT_LISTING_TABS]: {
    screen: EditorTabs,
    options: {
      headerTitle: () => <EditorTitle />,
      headerLeft: () => <EditorCloseButton />,
      headerRight: () => <EditorActions />,
      gestureEnabled: false,
    },
  },
  ...editorMediaRoutes,
};
