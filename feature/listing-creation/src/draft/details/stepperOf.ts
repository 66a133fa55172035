import type { FieldOf, OperationFor } from '../state/operations';
import { revisorOf } from '../state/revisorOf';

/** What the buttons of a stepper ask for. */
export const StepperAction = { Minus: 0, Add: 1 } as const;
export type StepperAction = (typeof StepperAction)[keyof typeof StepperAction];

type Count = number | null;

/** A use case that counts one more or one less of something. */
export const stepperOf = (
  field: FieldOf<Count>,
  operation: OperationFor<Count>,
  step: (count: Count, by: 1 | -1) => number,
) =>
  revisorOf(
    field,
    operation,
    (id: string, action: StepperAction) => ({ id, action }),
    (count, { action }) => step(count, action ? 1 : -1),
  );
