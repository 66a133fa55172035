import { View } from 'react-native';
import type { CoverMedia } from '../../../data/storedForms';
import { CoverMediaMode, getCoverMediaMode, isLinkedVideo } from '../media/coverMedia';
import { CoverPicture } from './CoverPicture';
import { coverSize } from './coverSize';
import { DefaultProfile } from './DefaultProfile';
import { ProfileCarousel } from './ProfileCarousel';
import { SingleEmbedCover } from './SingleEmbedCover';

interface Props {
  media?: CoverMedia[] | null;
  width: number;
  referer: string;
  /** Told the position of what was pressed. */
  onMediaPress: (index: number) => void;
}

export const EmptyCover = ({ width }: { width: number }) => (
  <View style={coverSize(width)}>
    <DefaultProfile {...coverSize(width)} />
  </View>
);

const SlideshowCover = ({
  medias,
  width,
  onMediaPress,
}: Pick<Props, 'width' | 'onMediaPress'> & { medias: CoverMedia[] }) => (
  <ProfileCarousel
    data={medias}
    width={width}
    renderItem={({ item }) => (
      <CoverPicture
        media={item}
        width={width}
        onPress={() => onMediaPress(medias.findIndex(({ id }) => id === item.id))}
      />
    )}
  />
);

/** The cover in the form that its media ask for. */
export function Cover({ media, width, referer, onMediaPress }: Props) {
  const [first] = media ?? [];
  if (!media || !first) return <EmptyCover width={width} />;
  const mode = getCoverMediaMode(media);
  if (mode === CoverMediaMode.Slideshow) {
    return <SlideshowCover medias={media} width={width} onMediaPress={onMediaPress} />;
  }
  const single = { media: first, width, onPress: () => onMediaPress(0) };
  return mode === CoverMediaMode.SingleEmbed || isLinkedVideo(first) ? (
    <SingleEmbedCover {...single} referer={referer} />
  ) : (
    <CoverPicture {...single} />
  );
}
