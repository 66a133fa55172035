import { Icon } from '@tessel/icon';
import { Text } from '@tessel/text';
import { StyleSheet, View } from 'react-native';
import * as icons from './icons';

export const AllIcons = () => (
  <View style={styles.sheet}>
    {Object.entries(icons).map(([name, icon]) => (
      <View key={name} style={styles.icon}>
        <Icon icon={icon} />
        <Text typography="caption/xs" numberOfLines={2} style={styles.name}>
          {name}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  icon: { width: '25%', alignItems: 'center' },
  name: { fontSize: 8, lineHeight: 10, textAlign: 'center', width: '95%' },
});
