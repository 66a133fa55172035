import { Text } from '@vd/kit/text/Text';
import { StyleSheet, View } from 'react-native';
import { IconDeskora } from './IconDeskora';

export const Glyphs = () => (
  <View style={styles.grid}>
    {Object.entries(IconDeskora.icons).map(([member, name]) => (
      <View key={member} style={styles.glyph}>
        <IconDeskora name={name} size={24} />
        <Text type="captionTiny" numberOfLines={1}>
          {member}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  glyph: { width: '20%', alignItems: 'center', padding: 4 },
});
