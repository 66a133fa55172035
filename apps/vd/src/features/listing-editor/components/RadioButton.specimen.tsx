/*
 * Shows the same three options side by side, locked, and as a list, with each example keeping its
 * own chosen code.
 */
import { useState } from 'react';
import type { RadioButtonProps } from './RadioButton';
import { RadioButton } from './RadioButton';
import { RadioButtonGroup } from './RadioButtonGroup';

const options = [
  { code: 'S', description: 'Sale' },
  { code: 'R', description: 'Rent' },
  { code: 'B', description: 'Room', isDisabled: true },
];

/**
 * The props are spread last, so an example can override what is set here, as `NotEditable` does
 * with `isEditable`.
 */
const Choice = (props: RadioButtonProps) => {
  const [value, setValue] = useState('S');
  return <RadioButton options={options} value={value} onValueChange={setValue} {...props} />;
};

export const Buttons = () => <Choice />;
export const NotEditable = () => <Choice isEditable={false} />;

export const List = () => {
  const [value, setValue] = useState('R');
  return <RadioButtonGroup options={options} value={value} onValueChange={setValue} />;
};
