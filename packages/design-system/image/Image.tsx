import { useTessel } from '@tessel/theme';
import {
  type ImageContentFit,
  Image as PlatformImage,
  type ImageProps as PlatformImageProps,
} from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

const ratios = { '1:1': 1, '4:3': 4 / 3, '16:9': 16 / 9, '9:16': 0.5625 };

type Source = PlatformImageProps['source'];

export type ImageProps = Omit<PlatformImageProps, 'source'> & {
  src?: Source;
  /** Shown when `src` does not load. */
  fallback?: Source;
  aspectRatio?: keyof typeof ratios | 'auto' | 'unset';
  objectFit?: ImageContentFit;
  shouldHaveBorderRadius?: boolean;
};

export function Image({
  src,
  fallback,
  alt,
  aspectRatio = '1:1',
  objectFit = 'fill',
  cachePolicy = 'memory-disk',
  shouldHaveBorderRadius = false,
  style,
  testID,
  ...image
}: ImageProps) {
  const { borderRadius, imageBorderRadius } = useTessel();
  const [source, setSource] = useState(src);
  const [given, setGiven] = useState(src);
  if (given !== src) {
    setGiven(src);
    setSource(src);
  }

  return (
    <View style={styles.frame} testID={testID ?? 'tessel-image'}>
      <PlatformImage
        source={source}
        testID={testID}
        contentFit={objectFit}
        cachePolicy={cachePolicy}
        accessible={Boolean(alt)}
        accessibilityLabel={alt || 'Image'}
        onError={() => fallback && setSource(fallback)}
        style={[
          {
            width: '100%',
            aspectRatio: (ratios as Partial<Record<string, number>>)[aspectRatio],
            borderRadius: shouldHaveBorderRadius ? borderRadius(imageBorderRadius()) : undefined,
          },
          style,
        ]}
        {...image}
      />
    </View>
  );
}
Image.displayName = 'Image';

const styles = StyleSheet.create({ frame: { width: '100%' } });
