import { Text } from '@vd/kit/text';
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAdProductStyles } from '../styles';
import type { Feature } from './Feature';

interface Props extends Feature {
  imageStyle?: StyleProp<ViewStyle>;
  isImageBorderHidden?: boolean;
}

/** One thing that a listing gains by a product, with a picture. */
export const LumenoBanner = memo(
  ({ title, detail, img: Picture, imageStyle, isImageBorderHidden }: Props) => {
    const { lumenoBanner: styles } = useAdProductStyles();
    return (
      <View style={styles.container}>
        <Picture style={[imageStyle ?? styles.img, !isImageBorderHidden && styles.imageBorder]} />
        <View style={styles.detail}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.description}>{detail}</Text>
        </View>
      </View>
    );
  },
);
LumenoBanner.displayName = 'LumenoBanner';
