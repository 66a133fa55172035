import { openRoute } from '@vd/base/navigation/openLink';
import { WEB } from '@vd/base/navigation/routes';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import type { TextStyle } from 'react-native';

/** Opens a page that closes again like a sheet. */
export const openInApp = (uri?: string, headerTitle?: string, iconStyle?: TextStyle) =>
  openRoute(WEB, {
    uri,
    headerTitle,
    useSafe: true,
    useToolbar: true,
    iconGoBack: IconDeskora.icons.Close,
    iconStyle,
  });
