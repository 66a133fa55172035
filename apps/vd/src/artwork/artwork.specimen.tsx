import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import * as coins from './coins';
import * as contact from './contact';
import * as controls from './controls';
import * as feedback from './feedback';
import * as leads from './leads';
import * as notifications from './notifications';
import * as products from './products';
import * as ratings from './ratings';
import * as status from './status';

type Group = Record<string, ComponentType<SvgProps & { size?: number }>>;

/** They show nothing without a colour. */
const uncoloured = ['ChainSvg', 'IconCall', 'IconEmail', 'WhatsappOutlined'];

function Sheet({ group }: { group: Group }) {
  const fill = useTessel().color('icon/active/primary');
  return (
    <View style={styles.sheet}>
      {Object.entries(group).map(([name, Artwork]) => (
        <View key={name} style={styles.artwork}>
          <View style={name === 'Sparkles' && styles.dark}>
            <Artwork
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

export const Coins = () => <Sheet group={coins} />;
export const Contact = () => <Sheet group={contact} />;
export const Controls = () => <Sheet group={controls} />;
export const Feedback = () => <Sheet group={feedback} />;
export const Leads = () => <Sheet group={leads} />;
export const Notifications = () => <Sheet group={notifications} />;
export const Products = () => <Sheet group={products} />;
export const Ratings = () => <Sheet group={ratings} />;
export const Status = () => <Sheet group={status} />;

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  artwork: { width: '25%', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  dark: { backgroundColor: '#0D1011' },
  name: { fontSize: 8, lineHeight: 10, textAlign: 'center', width: '95%' },
});
