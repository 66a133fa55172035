export { NumericStepper, type NumericStepperProps } from './NumericStepper';
export {
  NumericTextInputStepper,
  type NumericTextInputStepperProps,
} from './NumericTextInputStepper';
