import { type DatePickerCode, DatePickerCodes, LpiDatePickerSelection } from '../constants';

const selections: Partial<Record<string, LpiDatePickerSelection>> = {
  [DatePickerCodes.Past7Days]: LpiDatePickerSelection.Past7Days,
  [DatePickerCodes.Past30Days]: LpiDatePickerSelection.Past30Days,
  [DatePickerCodes.Past60Days]: LpiDatePickerSelection.Past60Days,
  [DatePickerCodes.Past180Days]: LpiDatePickerSelection.Past180Days,
  [DatePickerCodes.Custom]: LpiDatePickerSelection.Custom,
  [DatePickerCodes.Selected]: LpiDatePickerSelection.Custom,
} satisfies Record<DatePickerCode, LpiDatePickerSelection>;

/** How a period is reported. */
export const datePickerCodeToSelection = (code: string) =>
  selections[code] ?? LpiDatePickerSelection.Past30Days;
