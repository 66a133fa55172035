import { Image } from '@tessel/image';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ComponentType } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import * as shellIcons from './shellIcons';
import * as shellImages from './shellImages';

type Artwork = ComponentType<SvgProps & { size?: number }>;

/** They show nothing without a colour. */
const uncoloured = ['Call', 'ChainSvg', 'Email', 'WhatsAppOutlined'];

function Sheet({ artwork, width }: { artwork: [string, Artwork][]; width: DimensionValue }) {
  const fill = useTessel().color('icon/active/primary');
  return (
    <View style={styles.sheet}>
      {artwork.map(([name, Drawing]) => (
        <View key={name} style={[styles.artwork, { width }]}>
          <View style={name === 'Sparkles' && styles.dark}>
            <Drawing
              {...(name.endsWith('Star') && { size: 10 })}
              {...(uncoloured.includes(name) && { fill })}
            />
          </View>
          <Text typography="caption/xs" numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
}

const { IconDeskora: _, ...icons } = shellIcons;

const pictures = Object.entries(shellImages).map(([name, image]): [string, Artwork] => [
  name,
  typeof image === 'function'
    ? image
    : () => <Image source={image} contentFit="contain" style={styles.packed} />,
]);

export const Icons = () => <Sheet artwork={Object.entries(icons)} width="20%" />;
export const Pictures = () => <Sheet artwork={pictures} width="50%" />;

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  artwork: { alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  packed: { width: 160, height: 100 },
  dark: { backgroundColor: '#0D1011' },
  name: { fontSize: 8, lineHeight: 10, textAlign: 'center', width: '95%' },
});
