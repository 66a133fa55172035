import { useAtomValue } from 'jotai';
import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { EditButton, type EditButtonProps } from '../../kit/edit-screen/EditButton';
import { Screen } from '../../Screen';
import { carouselMediaAtom } from '../../state/profileAtoms';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { CoverOptions } from './CoverOptions';
import { Cover } from './display/Cover';

interface Props {
  /** The page for which linked videos are shown. */
  referer: string;
  /** Stands beneath the cover. */
  children?: ReactNode;
}

/** The top of the profile: what the agent shows there, and the way to change it. */
export function CoverMediaSection({ referer, children }: Props) {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const { width } = useWindowDimensions();
  const media = useAtomValue(carouselMediaAtom);
  const [isChoosing, setChoosing] = useState(false);
  return (
    <View testID="cover-media-section">
      <EditableSection
        isEmpty={!media?.length}
        accessibilityLabel={`${translate('edit')}: ${translate('cover')}`}
        testID="edit-cover"
        onPress={() => setChoosing(true)}
      >
        <Cover
          media={media}
          width={width}
          referer={referer}
          onMediaPress={(index) =>
            navigation.navigate(Screen.CoverMediaScreen, { data: media, index })
          }
        />
      </EditableSection>
      {children}
      <CoverOptions isVisible={isChoosing} onClose={() => setChoosing(false)} />
    </View>
  );
}

/** A block with an edit button in its corner. */
const EditableSection = ({ children, ...button }: EditButtonProps & { children: ReactNode }) => (
  <View>
    {children}
    <EditButton {...button} style={[styles.button, button.style]} />
  </View>
);

const styles = StyleSheet.create({ button: { position: 'absolute', top: 8, right: 8, zIndex: 1 } });
