import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { BackButton, HeaderRightButton } from '@vd/kit/headers';
import { Text } from '@vd/kit/text';
import { Icons } from '@vd/shell/constants/Icons';
import type { MediaClass } from '@vd/shell/constants/mediaCodes';
import { useLocalize } from '@vd/shell/locale';
import { useEffect, useLayoutEffect, useState } from 'react';
import type { GalleryParams } from './GalleryParams';
import { MULTISELECT_TITLE_MAP } from './galleryTitles';
import { useGalleryStyles } from './useGalleryStyles';
import type { Choice } from './useSelection';

interface GalleryHeader extends Pick<GalleryParams, 'onAddPress'> {
  title: string;
  mediaClass: MediaClass;
  choice: Choice;
}

/** The header shows the album, or how far the choice of several media has come. */
export function useGalleryHeader({ title, mediaClass, choice, onAddPress }: GalleryHeader) {
  const { isMultiselectMode, selection, begin, leave } = choice;
  const styles = useGalleryStyles();
  const { formatMessage } = useLocalize();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const [isConfirmed, setIsConfirmed] = useState(false);

  // The choice is handed over once: neither the next touch nor the next choice goes by itself.
  useEffect(() => {
    if (!isMultiselectMode) setIsConfirmed(false);
    if (!isConfirmed || !isMultiselectMode) return;
    const handingOver = setTimeout(() => {
      setIsConfirmed(false);
      onAddPress?.(selection, navigation, false);
    }, 100);
    return () => clearTimeout(handingOver);
  }, [isConfirmed, isMultiselectMode, onAddPress, selection, navigation]);

  useLayoutEffect(() => {
    if (!isMultiselectMode) {
      return navigation.setOptions({
        headerLeft: undefined,
        headerTitle: title || ' ',
        headerRight: () => (
          <HeaderRightButton
            id="multiselect-checkbox"
            icon={Icons.MultiselectCheckbox}
            onPress={begin}
          />
        ),
      });
    }
    const amount = selection.size;
    navigation.setOptions({
      headerLeft: () => <BackButton id="close-button" icon={Icons.Close} onPress={leave} />,
      headerTitle: amount
        ? formatMessage({ id: 'edit_listing.media_gallery_multiselect_selected_title' }, { amount })
        : () => (
            <Text role="heading" numberOfLines={1} style={styles.media.multiselectTitle}>
              {formatMessage({ id: MULTISELECT_TITLE_MAP[mediaClass] })}
            </Text>
          ),
      headerRight: amount
        ? () => (
            <HeaderRightButton
              id="ok-button"
              title={formatMessage({ id: 'common.ok' })}
              onPress={() => setIsConfirmed(true)}
            />
          )
        : undefined,
    });
  }, [
    navigation,
    isMultiselectMode,
    selection,
    title,
    mediaClass,
    begin,
    leave,
    formatMessage,
    styles,
  ]);
}
