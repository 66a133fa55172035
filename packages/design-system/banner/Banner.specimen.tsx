import { Text } from '@tessel/text';
import { StyleSheet, View } from 'react-native';
import { Banner } from './Banner';
import type { BannerVariant } from './bannerLooks';

const press = () => undefined;
const variants: BannerVariant[] = ['informational', 'success', 'warning', 'error'];

export const Variants = () => (
  <View style={styles.column}>
    {variants.map((variant) => (
      <Banner
        key={variant}
        variant={variant}
        title="Prices up to last month"
        body="The land registry publishes each month's sales in the middle of the next."
        primaryAction={{ label: 'Got it', onPress: press }}
      />
    ))}
  </View>
);

export const TwoActions = () => (
  <Banner
    title="Two photos are too small"
    primaryAction={{ onPress: press }}
    secondaryAction={{ onPress: press }}
  />
);

export const ComposedBody = () => (
  <Banner
    variant="success"
    body={[
      'Your listing ranks ',
      <Text key="rank" typography="label/s" color="text/success/tertiary">
        3rd of 48
      </Text>,
      ' in Tiong Bahru this week.',
    ]}
  />
);

export const IconAlone = () => <Banner />;

const styles = StyleSheet.create({ column: { gap: 12 } });
