import { RadioGroup } from '@tessel/selection';
import { BottomModalView } from '@vd/kit/bottom-modal';
import type { PropsWithChildren } from 'react';

interface Props<Value extends string> extends PropsWithChildren {
  title: string;
  isVisible: boolean;
  onClose: () => void;
  /** The values with their names. */
  options: readonly (readonly [value: Value, name: string])[];
  value: Value;
  onChoose: (value: Value) => void;
}

/** A sheet with lines of which one is chosen. */
export const ChoiceSheet = <Value extends string>({
  title,
  isVisible,
  onClose,
  options,
  value,
  onChoose,
  children,
}: Props<Value>) => (
  <BottomModalView title={title} isVisible={isVisible} onClosePress={onClose} onDismiss={onClose}>
    <RadioGroup value={value} onValueChange={onChoose}>
      {options.map(([option, name]) => (
        <RadioGroup.Radio key={option} value={option}>
          <RadioGroup.Radio.Label>{name}</RadioGroup.Radio.Label>
        </RadioGroup.Radio>
      ))}
    </RadioGroup>
    {children}
  </BottomModalView>
);
