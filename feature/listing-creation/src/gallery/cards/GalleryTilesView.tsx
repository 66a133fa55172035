import { useTessel } from '@tessel/theme';
import { ScrollView } from 'react-native';
import { MediaUploadCard, type MediaUploadCardProps } from './MediaUploadCard';

/** The upload cards, side by side. */
export function GalleryTilesView({ tiles }: { tiles: (MediaUploadCardProps & { id: string })[] }) {
  const { spacing } = useTessel();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: spacing('x3'), padding: spacing('x4') }}
    >
      {tiles.map(({ id, ...tile }) => (
        <MediaUploadCard key={id} testID={`test-gallery-tile-${id}`} {...tile} />
      ))}
    </ScrollView>
  );
}
