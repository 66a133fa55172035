import { OverScreens } from '@core/sheets/OverScreens';
import { Spinner } from '@tessel/spinner';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

/** Keeps the agent from the wizard while something long runs. */
export const LoaderOverlay = ({ text }: { text: string }) => (
  <OverScreens>
    <LoaderLayer text={text} />
  </OverScreens>
);

/** The same over a part of a page, such as the body of a modal. */
export function LoaderLayer({ text }: { text: string }) {
  const { spacing } = useTessel();
  return (
    <View style={styles.layer}>
      <Surface
        role="status"
        aria-live="polite"
        backgroundColor="surface"
        borderRadius="medium"
        style={[
          styles.panel,
          { gap: spacing('x4'), padding: spacing('x6'), margin: spacing('x6') },
        ]}
      >
        <Spinner />
        <Text typography="label/l" style={styles.text}>
          {text}
        </Text>
      </Surface>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  panel: { alignItems: 'center' },
  text: { textAlign: 'center' },
});
