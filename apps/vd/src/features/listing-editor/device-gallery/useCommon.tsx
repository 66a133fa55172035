import { showActionSheet } from '@platform/dialogs';
import { links } from '@platform/links';
import { permissions } from '@platform/permissions';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Text } from '@vd/kit/text/Text';
import { Platform, View } from 'react-native';
import { useGalleryStyles } from './useGalleryStyles';

/** For an agent who lets the app see some photos only: says so, and how to show it more. */
export function useCommon(onManagePress?: () => void) {
  const { formatMessage } = useLocalize();
  const { colors } = useTheme();
  const { notice } = useGalleryStyles();

  /** The phone shows its choice of photos above the app, which therefore sees no return to it. */
  const showLimitedAccessOptions = (onPhotosChosen?: () => void) =>
    showActionSheet([
      {
        text: formatMessage({ id: 'media_gallery.first_option_title' }),
        onPress: () => void permissions.chooseVisiblePhotos().then(onPhotosChosen),
      },
      {
        text: formatMessage({ id: 'media_gallery.second_option_title' }),
        onPress: () => void links.openSettings(),
      },
      { text: formatMessage({ id: 'common.cancel' }), style: 'cancel' },
    ]);

  const renderLimitedAccess = (isLimited?: boolean, onPhotosChosen?: () => void) =>
    isLimited && Platform.OS === 'ios' ? (
      <View style={notice.container}>
        <Text type={Text.types.BodyRegular3}>
          {formatMessage({ id: 'media_gallery.limited_access_title' })}{' '}
          <Text
            type={Text.types.BodyBold3}
            role="link"
            style={{ color: colors.primary }}
            onPress={onManagePress ?? (() => showLimitedAccessOptions(onPhotosChosen))}
          >
            {formatMessage({ id: 'common.manage' })}
          </Text>
        </Text>
      </View>
    ) : null;

  return { showLimitedAccessOptions, renderLimitedAccess };
}
