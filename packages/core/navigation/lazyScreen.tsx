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
  const load = async () => {
    Loaded ??= await find();
    return Loaded;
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
