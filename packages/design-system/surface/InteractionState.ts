export type InteractionState = {
  pressed: boolean;
  hovered: boolean;
  focused: boolean;
  disabled: boolean;
};

type FromState<Value> = (state: InteractionState) => Value | undefined;

/** A value, or a function that gives one, or none, for the state of the control. */
export type ByState<Value> = Value | FromState<Value>;

const isFromState = <Value>(value: ByState<Value>): value is FromState<Value> =>
  typeof value === 'function';

export const stateToToken = <Value>(value: ByState<Value>, state: InteractionState) =>
  isFromState(value) ? value(state) : value;
