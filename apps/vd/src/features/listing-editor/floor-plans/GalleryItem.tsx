import { ZoomView } from '@platform/zoom-view';
import { Image } from '@tessel/image';
import { injectViewId } from '@vd/kit/test-ids';
import { memo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import type { ListingMediaItem } from '../document/ListingDocument';

interface GalleryItemProps {
  id: string;
  data: Pick<ListingMediaItem, 'url' | 'V550'>;
}

/** A floor plan over the whole screen, which can be enlarged. */
export const GalleryItem = memo(({ id, data }: GalleryItemProps) => {
  const { width, height } = useWindowDimensions();
  return (
    <ZoomView {...injectViewId(id)} style={[styles.item, { width, height }]}>
      <Image
        source={{ uri: data.url ?? data.V550 }}
        contentFit="contain"
        style={{ width, height }}
      />
    </ZoomView>
  );
});
GalleryItem.displayName = 'GalleryItem';

const styles = StyleSheet.create({
  item: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
