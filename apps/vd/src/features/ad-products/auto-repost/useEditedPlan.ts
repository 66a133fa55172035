import type { AdProduct } from '@vd/domain/listing/ad-products/AdProduct';
import type { SelectedSchedules } from '@vd/domain/listing/ad-products/convertSelectedSchedulesToSchedules';
import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { convertSchedules, createDefaultDuration, getFocusedTabIndex } from './schedules';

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
  // A service may know other intervals than those of the tabs.
  const [interval, setInterval] = useState(made.recurring ?? existing?.recurring ?? undefined);
  const tabIndex = getFocusedTabIndex(interval);
  const [durations, setDurations] = useState(() => {
    const start = made.startDate ?? dateOf(existing?.startDate);
    const end = made.endDate ?? dateOf(existing?.endDate);
    return createDefaultDuration(tabIndex, start, end);
  });
  const plan = { schedules, duration: durations?.[tabIndex], interval };
  return { tabIndex, setInterval, durations, setDurations, setSchedules, plan };
}
