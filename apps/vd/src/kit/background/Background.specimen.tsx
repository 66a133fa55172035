import { Text } from '@vd/kit/text';
import { StyleSheet } from 'react-native';
import { Background } from '.';

export const Screen = () => (
  <Background style={styles.screen} isTransparentHeader>
    <Text>Beneath the header</Text>
  </Background>
);

const styles = StyleSheet.create({ screen: { height: 300 } });
