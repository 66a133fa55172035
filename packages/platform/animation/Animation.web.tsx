import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { AnimationProps } from './Animation';

export function Animation({
  ref,
  source,
  autoPlay = false,
  loop = true,
  resizeMode = 'contain',
  onAnimationFinish,
  style,
  testID,
}: AnimationProps) {
  const place = useRef<HTMLDivElement>(null);
  const item = useRef<AnimationItem>(null);
  const finish = useEffectEvent(() => onAnimationFinish?.());

  useEffect(() => {
    let isShown = true;
    import('lottie-web/build/player/lottie_light').then(({ default: lottie }) => {
      if (!isShown || !place.current) return;
      const fit = resizeMode === 'cover' ? 'slice' : 'meet';
      item.current = lottie.loadAnimation({
        container: place.current,
        // The library writes into the document that it is given.
        animationData: structuredClone(source),
        autoplay: autoPlay,
        loop,
        rendererSettings: { preserveAspectRatio: `xMidYMid ${fit}` },
      });
      item.current.addEventListener('complete', finish);
    });
    return () => {
      isShown = false;
      item.current?.destroy();
    };
  }, [source, autoPlay, loop, resizeMode]);

  useImperativeHandle(ref, () => ({
    play(firstFrame, lastFrame) {
      if (firstFrame === undefined || lastFrame === undefined) item.current?.goToAndPlay(0, true);
      else item.current?.playSegments([firstFrame, lastFrame], true);
    },
    pause: () => item.current?.pause(),
    reset: () => item.current?.goToAndStop(0, true),
  }));

  return (
    <View style={style} testID={testID}>
      <div ref={place} style={{ width: '100%', height: '100%' }} />
    </View>
  );
}
