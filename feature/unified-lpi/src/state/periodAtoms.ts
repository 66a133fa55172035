import { agentAtom } from '@core/usecase';
import { atom } from 'jotai';
import { type DatePickerCode, DatePickerCodes } from '../constants';
import { dayKey, pastDays } from '../dates';

export const selectedDateIntervalAtom = agentAtom<DatePickerCode>(DatePickerCodes.Past30Days);

interface PickedRange {
  startDate: string | null;
  endDate: string | null;
}

/** What was picked on the calendar last. */
export const lastSelectedDateRangeAtom = agentAtom<PickedRange>({ startDate: null, endDate: null });

/** Read anew whenever the insights open, since the app may run for days. */
const todayAtom = atom(dayKey(Date.now()));
todayAtom.onMount = (set) => set(dayKey(Date.now()));

/** The days that the numbers cover. */
export const dateRangeAtom = atom((get) => {
  const days = Number(get(selectedDateIntervalAtom));
  if (days) return pastDays(days, get(todayAtom));
  const { startDate, endDate } = get(lastSelectedDateRangeAtom);
  return startDate && endDate ? { startDate, endDate } : pastDays(30, get(todayAtom));
});

export const listingRatingDateRangeAtom = atom((get) => pastDays(30, get(todayAtom)));

/** When the ad products were paid that may still run in one of the periods. */
export const chargeRangeAtom = atom((get) => pastDays(365, get(todayAtom)));
