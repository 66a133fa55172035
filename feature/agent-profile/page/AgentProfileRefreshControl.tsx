import { showDialog } from '@platform/dialogs';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  RefreshAgentProfileAction,
  refreshActionAtom,
  refreshResultAtom,
} from '../state/refreshAtoms';

/** Loads the profile again when the page is pulled down. */
export function AgentProfileRefreshControl(props: Partial<RefreshControlProps>) {
  const { top } = useSafeAreaInsets();
  const result = useAtomValue(refreshResultAtom);
  const act = useSetAtom(refreshActionAtom);

  useEffect(() => {
    if (result?.status !== 'failure') return;
    const forget = () => act(RefreshAgentProfileAction.Reset);
    showDialog({
      title: 'Refresh Error',
      message: result.exception instanceof Error ? result.exception.message : undefined,
      buttons: [{ text: 'Ok', onPress: forget }],
      isCancelable: true,
      onDismiss: forget,
    });
  }, [result, act]);

  return (
    <RefreshControl
      tintColor="#000000"
      progressViewOffset={top}
      {...props}
      refreshing={result?.status === 'loading'}
      onRefresh={() => act(RefreshAgentProfileAction.Refresh)}
    />
  );
}
