import { useTranslate } from '@core/i18n';
import { Alert } from '@tessel/alert';
import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { EditPencilWriteOutline, ErrorWarningAlertFill, PlusAddSmallOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { useEffect, useRef, useState } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { isSuspended } from '../../../draft/media/galleryUIAtom';
import { Image } from '../../../kit';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';
import { EmbedVideoView } from '../media/EmbedVideoView';
import { isMediaVideo, type Medium } from '../media/GalleryItem';
import { CoverBadge } from '../media/MediaBadges';
import { VideoPlayer } from '../media/VideoPlayer';

export interface EditMediaGalleryProps {
  mediaItems: Medium[];
  id: string;
  selectedMediaIndex: number;
  onMediaItemsClick: (index: number) => void;
  /** Adds more media; without it there is no tile for that. */
  addMedia?: () => void;
  /** `text` stands where a medium has no caption. */
  updateCaptionCta?: { text: string; onClick: (medium: Medium) => void };
}

/** Media at full size, side by side, with a strip of small ones to jump between them. */
export function EditMediaGallery({
  mediaItems,
  id,
  selectedMediaIndex,
  onMediaItemsClick,
  addMedia,
  updateCaptionCta,
}: EditMediaGalleryProps) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const pages = useRef<FlatList<Medium>>(null);
  /** The page that the agent sees; a swipe has already moved there. */
  const shown = useRef(selectedMediaIndex);

  useEffect(() => {
    if (shown.current === selectedMediaIndex) return;
    shown.current = selectedMediaIndex;
    pages.current?.scrollToIndex({ index: selectedMediaIndex, animated: true });
  }, [selectedMediaIndex]);

  return (
    <View style={styles.filling}>
      <View style={styles.filling} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
        {width > 0 && (
          <FlatList
            ref={pages}
            horizontal
            pagingEnabled
            showsHorizontalScrollIndicator={false}
            data={mediaItems}
            keyExtractor={(medium) => String(medium.id)}
            initialScrollIndex={selectedMediaIndex}
            getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
            initialNumToRender={1}
            windowSize={3}
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) => {
              const position = nativeEvent.contentOffset.x / width;
              const index = Math.round(position);
              if (index === shown.current || Math.abs(position - index) > 0.01) return;
              shown.current = index;
              onMediaItemsClick(index);
            }}
            renderItem={({ item }) => (
              <View style={{ width, height }}>
                <MediaPage medium={item} id={id} updateCaptionCta={updateCaptionCta} />
              </View>
            )}
          />
        )}
      </View>
      <Surface backgroundColor="fill/static/secondary">
        <Thumbnails
          mediaItems={mediaItems}
          id={id}
          selectedMediaIndex={selectedMediaIndex}
          onMediaItemsClick={onMediaItemsClick}
          addMedia={addMedia}
        />
      </Surface>
    </View>
  );
}

interface MediaPageProps extends Pick<EditMediaGalleryProps, 'id' | 'updateCaptionCta'> {
  medium: Medium;
}

function MediaPage({ medium, id, updateCaptionCta }: MediaPageProps) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  return (
    <View style={styles.filling}>
      <Surface backgroundColor="fill/active/tertiary" style={[styles.filling, styles.centred]}>
        <FullSizeMedium medium={medium} id={id} />
      </Surface>
      <View style={[styles.notes, { gap: spacing('x2'), padding: spacing('x4') }]}>
        {medium.isCover && <CoverBadge />}
        {isSuspended(medium) && (
          <Alert color="orange" style={styles.alert}>
            <Alert.Icon />
            <Alert.Layout>
              <Alert.Layout.Title>
                {t('edit_media_gallery_photo_suspension_alert_title')}
              </Alert.Layout.Title>
              {medium.suspReason ? (
                <Alert.Layout.BodyText>{t(medium.suspReason)}</Alert.Layout.BodyText>
              ) : null}
            </Alert.Layout>
          </Alert>
        )}
      </View>
      {updateCaptionCta && (
        <View style={[styles.caption, { padding: spacing('x4') }]}>
          <Button
            small
            type="light"
            testID={`test-${id}-edit-caption-${medium.id}`}
            onPress={() => updateCaptionCta.onClick(medium)}
          >
            <Button.Icon>
              <EditPencilWriteOutline />
            </Button.Icon>
            <Button.Text numberOfLines={1}>{medium.caption || updateCaptionCta.text}</Button.Text>
          </Button>
        </View>
      )}
    </View>
  );
}

function FullSizeMedium({ medium, id }: { medium: Medium; id: string }) {
  if (!isMediaVideo(medium)) {
    return (
      <Image
        source={medium.V550}
        contentFit="contain"
        testID={`test-${id}-image-${medium.id}`}
        accessibilityLabel={medium.caption || 'image'}
        style={styles.medium}
      />
    );
  }
  return medium.file ? (
    <VideoPlayer
      source={medium.file}
      testID={`test-${id}-video-${medium.id}`}
      controls
      muted
      paused
      style={styles.medium}
    />
  ) : (
    <EmbedVideoView embedHtml={medium.embed_html ?? ''} id={String(medium.id)} />
  );
}

function Thumbnails({
  mediaItems,
  id,
  selectedMediaIndex,
  onMediaItemsClick,
  addMedia,
}: Omit<EditMediaGalleryProps, 'updateCaptionCta'>) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: spacing('x2'), padding: spacing('x3') }}
    >
      {mediaItems.map((medium, index) => {
        const isSelected = index === selectedMediaIndex;
        const picture = isMediaVideo(medium) ? medium.thumb : medium.V150;
        return (
          <Surface.Pressable
            key={medium.id}
            accessibilityRole="button"
            accessibilityState={{ selected: isSelected }}
            aria-label={medium.caption || String(index + 1)}
            testID={`test-${id}-thumb-${medium.id}`}
            backgroundColor="fill/active/tertiary"
            borderRadius="small"
            borderWidth={2}
            borderColor={borderOf(medium, isSelected)}
            onPress={() => onMediaItemsClick(index)}
            style={[styles.thumbnail, styles.centred]}
          >
            {picture ? <Image source={picture} style={StyleSheet.absoluteFill} /> : null}
            {isSuspended(medium) && (
              <Icon
                icon={ErrorWarningAlertFill}
                color="icon/error/primary"
                width={20}
                height={20}
              />
            )}
          </Surface.Pressable>
        );
      })}
      {addMedia && (
        <Surface.Pressable
          accessibilityRole="button"
          aria-label={t('add_media')}
          testID="test-add-media-thumb"
          borderRadius="small"
          borderWidth={2}
          onPress={addMedia}
          style={[styles.thumbnail, styles.centred]}
        >
          <Icon icon={PlusAddSmallOutline} color="icon/active/tertiary" width={16} height={16} />
        </Surface.Pressable>
      )}
    </ScrollView>
  );
}

function borderOf(medium: Medium, isSelected: boolean) {
  if (isSuspended(medium)) return 'border/brand/red';
  return isSelected ? 'border/brand/blue' : 'border/active/primary';
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  medium: { width: '100%', height: '100%' },
  notes: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'flex-start' },
  alert: { alignSelf: 'stretch' },
  caption: { position: 'absolute', bottom: 0, left: 0, right: 0, alignItems: 'center' },
  thumbnail: { width: 64, height: 64, overflow: 'hidden' },
});
