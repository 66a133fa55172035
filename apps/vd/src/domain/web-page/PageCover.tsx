import { Loader } from '@vd/kit/Loader';
import { StyleSheet, View } from 'react-native';

/** Lies over a page that loads; one that `isBlocking` takes the page away from the agent meanwhile. */
export const PageCover = ({ isBlocking }: { isBlocking?: boolean }) => (
  <View style={[StyleSheet.absoluteFill, styles.cover, isBlocking && styles.blocking]}>
    <Loader id="web-page-loader" size="large" />
  </View>
);

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  blocking: { backgroundColor: 'rgba(91, 88, 88, 0.4)', pointerEvents: 'auto' },
});
