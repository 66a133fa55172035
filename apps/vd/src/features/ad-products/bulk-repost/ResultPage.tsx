import { useLocalize } from '@vd/base/locale/useLocalize';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { Button } from '@vd/kit/Button';
import type { PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props extends PropsWithChildren {
  onBackToListingButtonPress: () => void;
}

/** How reposts went, above the button that leads back to the listings. */
export function ResultPage({ onBackToListingButtonPress, children }: Props) {
  const { bulkActionResultStyle: styles } = useAdProductStyles();
  const { formatMessage } = useLocalize();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.container}>
      <ScrollView contentContainerStyle={styles.contentContainer}>{children}</ScrollView>
      <View style={[styles.footer, { paddingBottom: 16 + bottom }]}>
        <Button
          id="ad-product-back-to-listings-cta"
          type={Button.types.Bordered}
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: 'bulk_action.back_to_listings' }) }}
          onPress={onBackToListingButtonPress}
          style={styles.button}
        />
      </View>
    </View>
  );
}
