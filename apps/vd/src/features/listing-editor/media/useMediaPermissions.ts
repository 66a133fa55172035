import { showDialog } from '@platform/dialogs';
import { links } from '@platform/links';
import { permissions } from '@platform/permissions';
import type { ValueOf } from '@vd/base/constants/ValueOf';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useState } from 'react';
import { Platform } from 'react-native';

export const PermissionsType = { Camera: 'camera', Library: 'library' } as const;
type Kind = ValueOf<typeof PermissionsType>;

/** What this device asks the agent for. Elsewhere its own camera or picker is enough. */
const asked = Platform.select<readonly Kind[]>({
  ios: ['camera', 'library'],
  android: ['camera'],
  default: [],
});

/** Asks for the camera or the photos, and leads to the settings after a refusal. */
export function useMediaPermissions() {
  const { formatMessage } = useLocalize();
  const [accessRequestTitle, setAccessRequestTitle] = useState('media_gallery.no_access_title');

  /** `onAccess` is told whether the agent lets the app see some photos only. */
  async function request(
    kind: Kind = PermissionsType.Library,
    onAccess?: (isLimited: boolean) => void,
  ) {
    if (!Object.values(PermissionsType).includes(kind)) throw new Error('Invalid permission type');
    if (!asked.includes(kind)) return onAccess?.(false);

    const answer = await permissions
      .request(kind, {
        title: formatMessage({ id: 'permissions.title' }),
        message: formatMessage({ id: 'permissions.message_files' }),
        buttonPositive: formatMessage({ id: 'common.allow' }),
        buttonNegative: formatMessage({ id: 'common.deny' }),
      })
      .catch(() => 'blocked');
    if (answer === 'granted' || answer === 'limited') return onAccess?.(answer === 'limited');

    const refusal = Platform.OS === 'ios' ? accessRequestTitle : 'permissions.error_message_files';
    showDialog({
      title: '',
      message: formatMessage({ id: refusal }),
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }) },
        { text: formatMessage({ id: 'common.settings' }), onPress: () => links.openSettings() },
      ],
    });
  }

  return { request, PermissionsType, setAccessRequestTitle };
}
