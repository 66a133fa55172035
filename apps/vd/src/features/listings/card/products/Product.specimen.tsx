import { StyleSheet, View } from 'react-native';
import { Product } from './Product';

const charges = {
  repost: 1,
  'boost-v2': 6,
  'boost-v2_original': 10,
  zippon: 24,
  'zippon-pro': 40,
};
const prices = { zippon: { level: 'very-high' }, lumeno: { level: 'low' } } as const;

export const Tiles = () => (
  <View style={styles.grid}>
    <Product product={{ productType: 'repost' }} charges={charges} />
    <Product product={{ productType: 'boost-v2' }} charges={charges} isNew />
    <Product
      product={{ productType: 'zippon' }}
      charges={charges}
      priceInfo={prices}
      isRecommended
    />
    <Product product={{ productType: 'zippon' }} charges={charges} isInsufficientCredits />
    <Product product={{ productType: 'lumeno' }} charges={{ lumeno: 12 }} priceInfo={prices} />
    <Product product={{ productType: 'lumeno' }} charges={{ lumeno: 12 }} isDisabled />
    <Product
      product={{ productType: 'boost-v2', isActive: true, creditsCharged: 6 }}
      charges={charges}
      isAuto
    />
    <Product
      product={{ productType: 'zippon-pro', slotsLeft: 2 }}
      charges={charges}
      productSlotCount={{ 'zippon-pro': 2 }}
    />
    <Product product={{ productType: 'zippon-pro', slotsLeft: 0 }} charges={charges} />
    <Product
      product={{ productType: 'zippon-pro', isActive: true, creditsCharged: 40 }}
      charges={charges}
    />
    <Product product={{ productType: 'auto-repost', isActive: true }} charges={charges} isPaused />
  </View>
);

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
