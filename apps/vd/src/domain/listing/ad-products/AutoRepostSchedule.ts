/** The days of a week, Sunday being 0, and the times at which a listing is reposted on them. */
export interface DaySchedule {
  days: number[];
  times: string[];
}

/** How a listing is reposted by itself: every so many days, or by weekday. */
export interface AutoRepostSchedule {
  id: number;
  statusCode: 'ACTIVE' | 'SCHEDULED' | 'PAUSED';
  creditsUsed?: number;
  startDate?: string;
  endDate?: string;
  /** The days between two reposts; null for a schedule by weekday. */
  recurring?: number | null;
  /** Older plans have weekdays without times. */
  schedules?: (Pick<DaySchedule, 'days'> & Partial<DaySchedule>)[];
  pauseInfo?: { text?: string };
}
