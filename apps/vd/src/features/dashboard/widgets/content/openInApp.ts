import { IconDeskora } from '@vd/kit/icon-font';
import { WEB } from '@vd/shell/constants/routes';
import { UI } from '@vd/shell/links';
import type { TextStyle } from 'react-native';

/** Opens a page that closes again like a sheet. */
export const openInApp = (uri?: string, headerTitle?: string, iconStyle?: TextStyle) =>
  UI.openURL(WEB, {
    uri,
    headerTitle,
    useSafe: true,
    useToolbar: true,
    iconGoBack: IconDeskora.icons.Close,
    iconStyle,
  });
