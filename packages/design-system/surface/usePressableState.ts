import { useState } from 'react';
import type { PressableProps } from 'react-native';
import type { InteractionState } from './InteractionState';

type Followed = Pick<
  PressableProps,
  'onPressIn' | 'onPressOut' | 'onHoverIn' | 'onHoverOut' | 'onFocus' | 'onBlur'
> & { disabled?: boolean };

/**
 * Follows a pressable's interaction outside of it, for a control whose parts or own colours need
 * the state. Spread `props` onto the pressable.
 */
export function usePressableState<Props extends Followed>(props: Props) {
  const [interaction, setInteraction] = useState({
    pressed: false,
    hovered: false,
    focused: false,
  });
  const disabled = props.disabled ?? false;

  const follow =
    <Event>(change: Partial<typeof interaction>, callback?: ((event: Event) => void) | null) =>
    (event: Event) => {
      setInteraction((current) => ({ ...current, ...change }));
      callback?.(event);
    };

  const state: InteractionState = {
    // A control that is disabled under the finger hears of no release.
    pressed: interaction.pressed && !disabled,
    hovered: interaction.hovered && !disabled,
    focused: interaction.focused && !disabled,
    disabled,
  };
  return {
    state,
    props: {
      ...props,
      onPressIn: follow({ pressed: true }, props.onPressIn),
      onPressOut: follow({ pressed: false }, props.onPressOut),
      onHoverIn: follow({ hovered: true }, props.onHoverIn),
      onHoverOut: follow({ hovered: false }, props.onHoverOut),
      onFocus: follow({ focused: true }, props.onFocus),
      onBlur: follow({ focused: false }, props.onBlur),
    },
  };
}
