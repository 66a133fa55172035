import { useNavigation } from '@react-navigation/native';
import { RoundButton } from '@tessel/button';
import { ArrowLeftOutline } from '@tessel/icons';
import { TesselImage } from '@tessel/image';
import { useLabels } from '@tessel/labels';
import { Placeholder } from '@tessel/placeholder';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FallbackCoverImage } from '../images';
import { useUnifiedLPIConfig } from '../state';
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

const stylesOf = oncePerTheme(({ borderRadius, color, spacing }) =>
  StyleSheet.create({
    holder: {
      position: 'absolute',
      left: spacing('x4'),
      zIndex: 100,
      width: spacing('x12'),
      height: spacing('x12'),
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: borderRadius('full'),
      backgroundColor: color('fill/neutral/secondary'),
    },
  }),
);

/** Leads back to where the insights were opened. */
function HeaderLeft() {
  const tessel = useTessel();
  const navigation = useNavigation();
  const { back } = useLabels();
  const size = tessel.spacing('x6');
  return (
    <View style={stylesOf(tessel).holder}>
      <RoundButton
        aria-label={back}
        onPress={navigation.goBack}
        borderRadius="full"
        borderWidth={0}
      >
        <ArrowLeftOutline width={size} height={size} />
      </RoundButton>
    </View>
  );
}
