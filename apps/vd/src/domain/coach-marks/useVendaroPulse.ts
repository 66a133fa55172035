import { PulseAnimation } from '@vd/base/animations/PulseAnimation';
import { useStore } from '@vd/domain/useStore';
import { useEffect, useState } from 'react';

const today = () => new Date().toDateString();

/** Plays the pulse of an active nudge once a day. Its caller observes the store. */
export function useVendaroPulse(active: boolean) {
  const { appState } = useStore();
  const { vendaroAnimationLastShownDate } = appState;
  const [autoPlay, setAutoPlay] = useState(false);

  useEffect(() => {
    if (!active || vendaroAnimationLastShownDate === today()) return;
    const start = setTimeout(setAutoPlay, 500, true);
    return () => clearTimeout(start);
  }, [active, vendaroAnimationLastShownDate]);

  return {
    source: PulseAnimation,
    autoPlay,
    loop: false,
    onAnimationFinish() {
      appState.vendaroAnimationLastShownDate = today();
      setAutoPlay(false);
    },
  };
}
