import { Video, type VideoProps } from '@platform/video';
import { Surface, type SurfaceProps } from '@tessel/surface';
import { Image, type ImageProps } from '@vd/kit/image';
import { injectViewId } from '@vd/kit/test-ids';
import { Platform } from '@vd/shell/theme';
import { StyleSheet, View } from 'react-native';
import { MediaCardContent, type MediaCardContentProps } from './MediaCardContent';

type Media =
  | { type: 'image'; source?: ImageProps['source'] }
  | { type: 'video'; source?: VideoProps['source'] };

export type MediaCardProps = Media & MediaCardContentProps & Pick<SurfaceProps, 'style'>;

/** A photo, or a video that plays silently over and over, with what it is about. */
export function MediaCard({ style, title, subtitle, children, ...media }: MediaCardProps) {
  const box = { width: '100%', height: Platform.SizeScale(320) } as const;
  return (
    <Surface borderWidth={1} borderRadius="medium" elevation="soft/down/small" style={style}>
      {media.type === 'image' && !!media.source && (
        <Image id="media-card-image" source={media.source} style={box} />
      )}
      {media.type === 'video' && !!media.source && (
        <View {...injectViewId('media-card-video')} style={box}>
          <Video source={media.source} muted repeat resizeMode="cover" style={styles.video} />
        </View>
      )}
      <MediaCardContent title={title} subtitle={subtitle}>
        {children}
      </MediaCardContent>
    </Surface>
  );
}

const styles = StyleSheet.create({ video: { width: '100%', height: '100%' } });
