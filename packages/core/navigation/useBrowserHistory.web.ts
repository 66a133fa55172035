import { pressBack } from '@platform/back-button/onBackPress.web';
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { type RefObject, useEffect } from 'react';
import { stepsBack } from './stepsBack';

/** Where the browser stands among the entries that the app has made; nothing for one of another kind. */
const reached = (): number | undefined => Object(history.state).steps;

/**
 * Lets the back button of a browser move through the app as that of a phone does. The browser has one
 * entry for each step back that there is, and one below them: from the first page, too, a press closes
 * what lies above it before it leaves the app.
 */
export function useBrowserHistory(
  container: RefObject<NavigationContainerRef<ParamListBase> | null>,
) {
  useEffect(() => {
    let steps = reached() ?? 0;
    let following: ReturnType<typeof setTimeout>;

    const follow = () => {
      const wanted = stepsBack(container.current?.getRootState()) + 1;
      if (wanted < steps) history.go(wanted - steps);
      for (let entry = steps + 1; entry <= wanted; entry += 1) {
        history.pushState({ steps: entry }, '');
      }
      steps = wanted;
    };
    // One move may change the state several times.
    const followSoon = () => {
      clearTimeout(following);
      following = setTimeout(follow);
    };

    const move = () => {
      const entry = reached();
      if (entry === undefined)
        history.replaceState({ steps }, ''); // a link was typed behind the "#"
      else if (entry > steps)
        history.go(steps - entry); // what was left is not kept
      else if (entry < steps) {
        steps = entry;
        if (!pressBack()) {
          if (!container.current?.canGoBack()) return history.back();
          container.current.goBack();
        }
        followSoon();
      }
    };

    history.replaceState({ steps }, '');
    followSoon();
    const unsubscribe = container.current?.addListener('state', followSoon);
    window.addEventListener('popstate', move);
    return () => {
      clearTimeout(following);
      unsubscribe?.();
      window.removeEventListener('popstate', move);
    };
  }, [container]);
}
