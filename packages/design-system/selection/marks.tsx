import type { ViewProps } from 'react-native';
import { CheckboxIndicator } from './CheckboxIndicator';
import { CheckboxProvider, type CheckboxState } from './CheckboxProvider';
import { RadioIndicator } from './RadioIndicator';
import { RadioProvider } from './RadioProvider';
import { SwitchIndicator, type SwitchIndicatorProps } from './SwitchIndicator';
import { SwitchProvider } from './SwitchProvider';

// The signs of the controls alone, for a line that is pressed as a whole and says its state itself.

type MarkProps = ViewProps & { checked: boolean; disabled?: boolean };

const stateOf = (disabled = false) => ({
  pressed: false,
  hovered: false,
  focused: false,
  disabled,
});

export const CheckboxMark = ({
  checked,
  disabled,
  ...mark
}: Omit<MarkProps, 'checked'> & Pick<CheckboxState, 'checked'>) => (
  <CheckboxProvider checked={checked} state={stateOf(disabled)}>
    <CheckboxIndicator {...mark} />
  </CheckboxProvider>
);

export const RadioMark = ({ checked, disabled, ...mark }: MarkProps) => (
  <RadioProvider value={undefined} checked={checked} state={stateOf(disabled)}>
    <RadioIndicator {...mark} />
  </RadioProvider>
);

export const SwitchMark = ({
  checked,
  disabled,
  isLoading,
  ...mark
}: MarkProps & SwitchIndicatorProps & { isLoading?: boolean }) => (
  <SwitchProvider checked={checked} isLoading={isLoading} state={stateOf(disabled)}>
    <SwitchIndicator {...mark} />
  </SwitchProvider>
);
