export interface PickedDays {
  /** As "2030-12-31". */
  startDate: string;
  endDate: string;
}

/** What the insights hand to the screen of the calendar, which lies outside of them. */
interface DatePickerBridge {
  picked: PickedDays | null;
  onConfirm: (days: PickedDays) => void;
}

let bridge: DatePickerBridge | null = null;

export const getDatePickerBridge = () => bridge;
export const setDatePickerBridge = (value: DatePickerBridge) => {
  bridge = value;
};
export const clearDatePickerBridge = () => {
  bridge = null;
};
