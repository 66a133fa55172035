import {
  type NavigationProp,
  type ParamListBase,
  usePreventRemove,
} from '@react-navigation/native';
import { EDIT_LISTING } from '@vd/shell/constants/routes';
import { useAlertDialog, useStore } from '@vd/shell/hooks';
import { navigators } from '@vd/shell/links/router/openEditor';
import { useLocalize } from '@vd/shell/locale';
import { useEffect, useEffectEvent } from 'react';
import { forgetChanges } from '../hooks/forgetChanges';
import { editListingOf } from '../stores/editListingOf';
import type { EditorParams } from './EditorParams';

export type EditorNavigation = NavigationProp<ParamListBase> & {
  popToTop(): void;
  setParams(params: Partial<EditorParams>): void;
};

/** Asks before unsaved changes go, also when a link wants the editor closed. Its caller observes. */
export function useEditorGuards(
  navigation: EditorNavigation,
  onForceDismiss: EditorParams['onForceDismiss'],
) {
  const editor = editListingOf(useStore());
  const { show } = useAlertDialog();
  const { formatMessage } = useLocalize();

  const leaveAfterQuestion = (leave: () => void) => {
    if (!editor.hasUnsavedData) {
      leave();
      return;
    }
    show({
      description: formatMessage({ id: 'edit_listing.lost_your_changes' }),
      buttons: [
        {
          text: formatMessage({ id: 'common.cancel' }),
          onPress: () => navigation.setParams({ onForceDismiss: undefined }),
        },
        {
          text: formatMessage({ id: 'common.confirm' }),
          onPress() {
            forgetChanges(editor);
            leave();
          },
        },
      ],
    });
  };

  usePreventRemove(editor.hasUnsavedData, ({ data }) =>
    leaveAfterQuestion(() => navigation.dispatch(data.action)),
  );

  const close = useEffectEvent((then: () => void) =>
    leaveAfterQuestion(() => {
      if (navigation.canGoBack()) navigation.popToTop();
      then();
    }),
  );
  useEffect(() => {
    if (onForceDismiss) close(onForceDismiss);
  }, [onForceDismiss]);

  useEffect(() => {
    navigators[EDIT_LISTING] = navigation;
    return () => {
      delete navigators[EDIT_LISTING];
    };
  }, [navigation]);
}
