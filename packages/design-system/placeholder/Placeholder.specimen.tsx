import { StyleSheet, View } from 'react-native';
import { Placeholder } from './Placeholder';

export const TitleAndLine = () => (
  <View style={styles.column}>
    <Placeholder width={240} height={30} />
    <Placeholder width={200} height={22} />
  </View>
);

export const Picture = () => <Placeholder height={160} borderRadius="medium" />;
export const Still = () => <Placeholder animation="none" width="60%" height={22} />;

const styles = StyleSheet.create({ column: { gap: 8 } });
