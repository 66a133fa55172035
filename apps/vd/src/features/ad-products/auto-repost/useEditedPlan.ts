import type { AdProduct } from '@vd/domain/listing/ad-products/AdProduct';
import type { SelectedSchedules } from '@vd/domain/listing/ad-products/convertSelectedSchedulesToSchedules';
import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import {
  convertSchedules,
  createDefaultDuration,
  getFocusedTabIndex,
  TAB_INTERVALS,
} from './schedules';

export interface NewPlan {
  schedules?: SelectedSchedules;
  startDate?: Dayjs;
  endDate?: Dayjs;
  recurring?: number;
}

const dateOf = (date?: string | null) => (date ? dayjs(date) : undefined);

/** A plan while the agent looks it over: the new one, or the one that the listing has. */
export function useEditedPlan(made: NewPlan, existing?: AdProduct) {
  const [schedules, setSchedules] = useState(
    () => made.schedules ?? convertSchedules(existing?.schedules ?? []),
  );
  const [tabIndex, setTabIndex] = useState(() =>
    getFocusedTabIndex(made.recurring ?? existing?.recurring),
  );
  const [durations, setDurations] = useState(() => {
    const start = made.startDate ?? dateOf(existing?.startDate);
    const end = made.endDate ?? dateOf(existing?.endDate);
    return createDefaultDuration(tabIndex, start, end);
  });
  const plan = { schedules, duration: durations?.[tabIndex], interval: TAB_INTERVALS[tabIndex] };
  return { tabIndex, setTabIndex, durations, setDurations, setSchedules, plan };
}
