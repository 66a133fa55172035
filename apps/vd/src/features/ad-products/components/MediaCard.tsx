import { Video, type VideoProps } from '@platform/video';
import { Surface, type SurfaceProps } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { Platform } from '@vd/base/theme/Platform';
import type { ImageProps } from '@vd/kit/Image';
import { Image } from '@vd/kit/Image';
import { injectViewId } from '@vd/kit/injectViewId';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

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

interface MediaCardContentProps {
  title?: string;
  subtitle?: string;
  children?: ReactNode;
}

function MediaCardContent({ title, subtitle, children }: MediaCardContentProps) {
  const { spacing } = useTessel();
  return (
    <View style={{ gap: spacing('x3'), padding: spacing('x4') }}>
      <View style={{ gap: spacing('x1') }}>
        {!!title && (
          <Text {...injectViewId('media-card-title')} typography="label/l" numberOfLines={1}>
            {title}
          </Text>
        )}
        {!!subtitle && (
          <Text {...injectViewId('media-card-subtitle')} typography="label/xs" numberOfLines={2}>
            {subtitle}
          </Text>
        )}
      </View>
      {children}
    </View>
  );
}
