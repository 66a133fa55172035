import { Label } from '@vd/features/leads/components/Label';
import { WarningBadge } from '@vd/kit/WarningBadge';
import { StyleSheet, View } from 'react-native';
import { QualityBadge } from './QualityBadge';

export const Quality = () => (
  <View style={styles.row}>
    {[0, 69, 70, 85.5, 100].map((quality) => (
      <QualityBadge key={quality} quality={quality} />
    ))}
  </View>
);

export const Warning = () => (
  <View style={styles.row}>
    <WarningBadge title="Expires in 2 days" />
  </View>
);

export const Labels = () => (
  <View style={styles.row}>
    {(['red', 'green', 'orange', 'grey'] as const).map((bg) => (
      <View key={bg} style={styles.column}>
        <Label text="Investor" type="primary" bg={bg} />
        <Label text="Investor" type="secondary" bg={bg} />
        <Label text="Hot" type="primary" bg={bg} isRounded />
        <Label text="Hot" type="secondary" bg={bg} isRounded isSelected />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  column: { gap: 8 },
});
