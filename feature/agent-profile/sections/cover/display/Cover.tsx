import {
  CoverMediaMode,
  getCoverMediaMode,
  isLinkedVideo,
  isVideoMedia,
} from '@feature/agent-profile/media/coverMedia';
import { videoURL } from '@feature/agent-profile/media/videoLinks';
import { WebView } from '@platform/web-view';
import { RoundButton, type RoundButtonProps } from '@tessel/button';
import { Carousel, type CarouselProps } from '@tessel/carousel';
import { Icon } from '@tessel/icon';
import { EditPencilWriteOutline, LockPrivateFill, PlayFill } from '@tessel/icons';
import { TesselImage } from '@tessel/image';
import { Surface } from '@tessel/surface';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useMemo } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CoverMedia } from '../../../data/storedForms';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { coverSize } from './coverSize';
import { DefaultProfile } from './DefaultProfile';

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

interface SingleEmbedCoverProps {
  media: CoverMedia;
  width: number;
  /** The page for which the video is shown; some sites ask for it. */
  referer: string;
  onPress: () => void;
}

/** A video of another site. It does not play here: a press anywhere opens it. */
function SingleEmbedCover({ media: { mediaUrl }, width, referer, onPress }: SingleEmbedCoverProps) {
  const translate = useAgentsTranslation();
  const source = useMemo(
    () => ({ uri: videoURL(mediaUrl), headers: { referer } }),
    [mediaUrl, referer],
  );
  const size = coverSize(width);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={translate('cover_video')}
      onPress={onPress}
      style={[styles.cover, size]}
    >
      <View style={[size, styles.untouched]}>
        {URL.canParse(source.uri) && (
          <WebView
            source={source}
            style={size}
            javaScriptEnabled
            mediaPlaybackRequiresUserAction
            cacheEnabled
            domStorageEnabled={false}
            scrollEnabled={false}
            bounces={false}
          />
        )}
      </View>
      <View style={styles.veil} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cover: { flexDirection: 'row', backgroundColor: '#0E2638' },
  untouched: { pointerEvents: 'none' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: '#0000001A' },
});

interface ProfileCarouselProps<Item>
  extends Pick<CarouselProps<Item>, 'data' | 'renderItem' | 'width'> {
  containerStyle?: StyleProp<ViewStyle>;
  isEditable?: boolean;
  /** The agent's package does not hold it. */
  isLocked?: boolean;
  onEditPress?: () => void;
  onLockedEditPress?: () => void;
  buttonProps?: RoundButtonProps;
}

/** Pages that turn by themselves. */
function ProfileCarousel<Item>({
  containerStyle,
  isEditable = false,
  isLocked = false,
  onEditPress,
  onLockedEditPress,
  buttonProps,
  ...pages
}: ProfileCarouselProps<Item>) {
  const translate = useAgentsTranslation();
  const { color, spacing } = useTessel();
  const hasMany = pages.data.length > 1;
  return (
    <View style={containerStyle} testID="profile-carousel-container">
      <Carousel {...pages} swipeable={hasMany} autoplay={hasMany} loop={hasMany}>
        {hasMany && (
          <Carousel.DotPagination
            isDark
            style={[
              profileCarouselStyles.dots,
              { backgroundColor: color('fill/neutral/primary'), paddingHorizontal: spacing('x2') },
            ]}
          />
        )}
      </Carousel>
      {(isEditable || isLocked) && (
        <RoundButton
          small
          testID="button"
          accessibilityLabel={translate('edit')}
          onPress={isLocked ? onLockedEditPress : onEditPress}
          style={profileCarouselStyles.button}
          {...buttonProps}
        >
          {isLocked ? <LockPrivateFill /> : <EditPencilWriteOutline />}
        </RoundButton>
      )}
    </View>
  );
}

const profileCarouselStyles = StyleSheet.create({
  dots: { position: 'absolute', bottom: 16 },
  button: { position: 'absolute', top: 12, right: 12 },
});

interface CoverPictureProps {
  media: CoverMedia;
  width: number;
  onPress: () => void;
}

/** A photo, or the still image of a video under its play control. */
function CoverPicture({ media, width, onPress }: CoverPictureProps) {
  const translate = useAgentsTranslation();
  const isVideo = isVideoMedia(media);
  const picture = isVideo ? media.thumbnail : media.mediaUrl;
  const size = coverSize(width);
  return (
    <Surface.Pressable
      onPress={onPress}
      accessibilityLabel={translate(isVideo ? 'cover_video' : 'cover_photo')}
      style={[coverPictureStyles.cover, size]}
    >
      {picture ? (
        <TesselImage
          id={String(media.mediaId)}
          src={picture}
          aspectRatio="unset"
          objectFit="cover"
          style={size}
        />
      ) : (
        <View style={size} />
      )}
      {isVideo && (
        <View style={coverPictureStyles.control}>
          <VideoControl isPaused onPlayPress={onPress} />
        </View>
      )}
    </Surface.Pressable>
  );
}

const coverPictureStyles = StyleSheet.create({
  cover: { flexDirection: 'row', backgroundColor: '#0E2638' },
  control: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

interface VideoControlProps {
  isPaused: boolean;
  onPlayPress: () => void;
  style?: StyleProp<ViewStyle>;
}

const boxStyle = oncePerTheme(
  ({ borderRadius, spacing }) =>
    StyleSheet.create({
      box: {
        padding: spacing('x2'),
        borderRadius: borderRadius('medium'),
        backgroundColor: '#00000099',
      },
    }).box,
);

/** Says that a video waits, and plays it. */
function VideoControl({ isPaused, onPlayPress, style }: VideoControlProps) {
  const box = boxStyle(useTessel());
  const translate = useAgentsTranslation();
  if (!isPaused) return null;
  return (
    <View style={[box, style]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('play_video')}
        onPress={onPlayPress}
      >
        <Icon icon={PlayFill} width={36} height={36} color="icon/active/tertiary" />
      </Pressable>
    </View>
  );
}
