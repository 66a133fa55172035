import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { EmptyStar } from './ratings/EmptyStar';
import { FullStar } from './ratings/FullStar';
import { HalfStar } from './ratings/HalfStar';
import { RankBronze } from './ratings/RankBronze';
import { RankSilver } from './ratings/RankSilver';
import { RibbonLeft } from './ratings/RibbonLeft';
import { RibbonRight } from './ratings/RibbonRight';
import * as shellIcons from './shellIcons';

/** They show nothing without a colour. */
const uncoloured = ['Call', 'ChainSvg', 'Email', 'WhatsAppOutlined'];

function Sheet({ artwork }: { artwork: Record<string, ComponentType<SvgProps>> }) {
  const fill = useTessel().color('icon/active/primary');
  return (
    <View style={styles.sheet}>
      {Object.entries(artwork).map(([name, Drawing]) => (
        <View key={name} style={styles.drawing}>
          <View style={name === 'Sparkles' && styles.dark}>
            <Drawing {...(uncoloured.includes(name) && { fill })} />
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
export const Icons = () => <Sheet artwork={icons} />;

export const Ratings = () => (
  <View style={styles.row}>
    {[FullStar, HalfStar, EmptyStar].map((Star) => (
      <Star key={Star.name} size={10} />
    ))}
    <RibbonLeft />
    <RankBronze />
    <RankSilver />
    <RibbonRight />
  </View>
);

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  drawing: { width: '20%', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  dark: { backgroundColor: '#0D1011' },
  name: { fontSize: 8, lineHeight: 10, textAlign: 'center', width: '95%' },
});
