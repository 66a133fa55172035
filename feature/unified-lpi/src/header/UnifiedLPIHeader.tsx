import { TesselImage } from '@tessel/image';
import { Placeholder } from '@tessel/placeholder';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FallbackCoverImage } from '../images';
import { useUnifiedLPIConfig } from '../state';
import { HeaderLeft } from './HeaderLeft';
import { ListingFacts } from './ListingFacts';

/** The listing that the page is about, beneath its cover picture. */
export function UnifiedLPIHeader() {
  const { spacing } = useTessel();
  const { top } = useSafeAreaInsets();
  const { listingMeta } = useUnifiedLPIConfig();
  const radius = spacing('x3', 2);
  const corners = { borderBottomLeftRadius: radius, borderBottomRightRadius: radius };

  return (
    <View>
      {listingMeta ? (
        <TesselImage
          src={listingMeta.imageUrl ?? FallbackCoverImage}
          fallback={FallbackCoverImage}
          aspectRatio="unset"
          objectFit="cover"
          style={[styles.cover, corners]}
        />
      ) : (
        <Placeholder borderRadius="small" style={styles.cover} />
      )}
      <View style={[styles.back, { top: top + spacing('x2') }]}>
        <HeaderLeft />
      </View>
      {listingMeta && <ListingFacts listing={listingMeta} />}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { width: '100%', aspectRatio: 3 / 2 },
  back: { position: 'absolute', left: 0 },
});
