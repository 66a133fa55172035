import { Config } from '@core/env';
import { Animation, type AnimationProps } from '@platform/animation';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { KelpioImagePlaceholder } from '../images/KelpioImagePlaceholder';
import { useTexts } from '../useTexts';

type Source = AnimationProps['source'];

/** The animation of a slide; a failure leaves a picture in its place. */
function useAnimationSource(name: string) {
  const [source, setSource] = useState<Source | 'failed'>();
  useEffect(() => {
    const request = new AbortController();
    const address = `${Config.ORIGINS['static-content']}/kelpio/intro/${name}.json`;
    const load = async () => {
      const response = await fetch(address, { signal: request.signal });
      if (!response.ok) throw new Error(`The animation answered ${response.status}.`);
      return (await response.json()) as Source;
    };
    load().then(setSource, () => {
      if (!request.signal.aborted) setSource('failed');
    });
    return () => request.abort();
  }, [name]);
  return source;
}

const stylesOf = oncePerTheme(({ color, spacing }) =>
  StyleSheet.create({
    slide: { alignItems: 'center', gap: spacing('x2'), paddingHorizontal: spacing('x4') },
    frame: {
      width: '100%',
      aspectRatio: 1,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderWidth: 1,
      borderRadius: 16,
      borderColor: color('border/active/secondary'),
    },
    centred: { textAlign: 'center' },
  }),
);

/** One thing that the transaction data can tell. */
export function IntroSlide({ name, width }: { name: string; width: number }) {
  const styles = stylesOf(useTessel());
  const t = useTexts();
  const source = useAnimationSource(name);
  // A small phone needs room for the texts.
  const maxHeight = Math.min(320, 0.4 * useWindowDimensions().height);
  return (
    <View style={[styles.slide, { width }]}>
      <View style={[styles.frame, { maxHeight }]}>
        {!source && <Spinner color="red" />}
        {source === 'failed' && <KelpioImagePlaceholder width={160} height={160} />}
        {source && source !== 'failed' && (
          <Animation source={source} autoPlay loop style={StyleSheet.absoluteFill} />
        )}
      </View>
      <Text typography="label/l" style={styles.centred}>
        {t(`intro.${name}.title`)}
      </Text>
      <Text typography="body/s" color="text/active/secondary" style={styles.centred}>
        {t(`intro.${name}.description`)}
      </Text>
    </View>
  );
}
