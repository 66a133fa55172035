import { type ComponentType, type ReactNode, useLayoutEffect, useState } from 'react';

/**
 * A screen whose code is loaded when it is first opened, or before with `load`. React's own lazy
 * components show no sooner than 300 ms after they began to load.
 */
export function lazyScreen<Props extends object>(
  find: () => Promise<ComponentType<Props>>,
  placeholder: ReactNode = null,
) {
  let Loaded: ComponentType<Props> | undefined;
  let loading: Promise<ComponentType<Props>> | undefined;
  // Asked a second time, the bundler would call a part complete whose files are still arriving.
  const load = () => {
    loading ??= find().then(
      (screen) => {
        Loaded = screen;
        return screen;
      },
      (failure) => {
        loading = undefined;
        throw failure;
      },
    );
    return loading;
  };

  return Object.assign(
    (props: Partial<Props>) => {
      const [Screen, show] = useState(() => Loaded);
      useLayoutEffect(() => {
        if (Screen) return;
        load().then(
          (screen) => show(() => screen),
          (failure) =>
            show(() => {
              throw failure; // to the boundary around the screen
            }),
        );
      }, [Screen]);
      // Who opens a route gives it the parameters that its screen asks for.
      return Screen ? <Screen {...(props as Props)} /> : placeholder;
    },
    { load },
  );
}
