import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { Image, listingCreationImages } from '../../../widgets';
import { useStepTexts } from '../../fields/useStepTexts';

/** There are no figures for the unit. */
export const PriceInsightsPlaceholder = () => (
  <View style={{ gap: useTessel().spacing('x3') }}>
    <Image source={listingCreationImages.noData} contentFit="contain" style={styles.picture} />
    <Text typography="body/s" style={styles.text}>
      {useStepTexts()('price_insights_empty')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 1.7043478260869565 },
  text: { textAlign: 'center' },
});
