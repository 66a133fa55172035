/** On phones the system presses the control for the keyboard. */
export const pressBySpace = (_press: () => void, _isDisabled?: boolean | null) => ({});
