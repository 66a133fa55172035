import { StyleSheet, View } from 'react-native';
import { TesselImage } from './TesselImage';

const picture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 30"><rect width="40" height="30" fill="#94B2FF"/><path d="M4 30V16l12-9 12 9v14z" fill="#0C59BC"/><circle cx="33" cy="7" r="4" fill="#F2A926"/></svg>',
)}`;

export const Ratios = () => (
  <View style={styles.row}>
    {(['1:1', '4:3', '16:9', '9:16'] as const).map((aspectRatio) => (
      <View key={aspectRatio} style={styles.cell}>
        <TesselImage src={picture} aspectRatio={aspectRatio} objectFit="cover" />
      </View>
    ))}
  </View>
);

export const Corners = () => (
  <View style={styles.cell}>
    <TesselImage src={picture} shouldHaveBorderRadius objectFit="cover" />
  </View>
);

export const Fallback = () => (
  <View style={styles.cell}>
    <TesselImage src="data:image/png;base64,broken" fallback={picture} objectFit="cover" />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  cell: { width: 78 },
});
