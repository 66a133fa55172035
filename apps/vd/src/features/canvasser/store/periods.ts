import type { CanvasserFilterValues } from './CanvasserFilterValues';

/** The months from today between which a period ends, by what the agent chose. */
const timeLeft: Partial<Record<string, { from: number; to?: number }>> = {
  '<1 month left': { from: 0, to: 1 },
  '<3 months left': { from: 0, to: 3 },
  '<6 months left': { from: 0, to: 6 },
  '<1 year left': { from: 0, to: 12 },
  '>=1 year left': { from: 12 },
};

/** The service counts its days in UTC. */
const written = (date: Date) => date.toISOString().slice(0, 10);

function inMonths(months: number) {
  const date = new Date();
  date.setMonth(date.getMonth() + months);
  return written(date);
}

export function yesterday() {
  const date = new Date();
  date.setDate(date.getDate() - 1);
  return written(date);
}

interface Period {
  propertyTypes: readonly string[];
  status: 'ssd_status' | 'mop_status';
  /** The choice that asks for periods which are over. */
  none: string;
  from: 'ssdDateFrom' | 'mopDateFrom';
  to: 'ssdDateTo' | 'mopDateTo';
}

/** In which an owner pays stamp duty on a sale. */
export const ssdPeriod: Period = {
  propertyTypes: ['Condo', 'Landed'],
  status: 'ssd_status',
  none: 'No SSD',
  from: 'ssdDateFrom',
  to: 'ssdDateTo',
};

/** In which an owner has to live in the flat. */
export const mopPeriod: Period = {
  propertyTypes: ['HDB'],
  status: 'mop_status',
  none: 'No MOP',
  from: 'mopDateFrom',
  to: 'mopDateTo',
};

/** Between which dates the period of a home ends. Homes of other types have no such period. */
export function buildPeriodFilters(criteria: CanvasserFilterValues, period: Period) {
  if (!period.propertyTypes.includes(criteria.property_type)) return {};
  const status = criteria[period.status];
  if (status && status !== period.none) {
    const { from, to } = timeLeft[status] ?? {};
    return {
      ...(from !== undefined && { [period.from]: inMonths(from) }),
      ...(to !== undefined && { [period.to]: inMonths(to) }),
    };
  }
  return criteria[period.to] ? { [period.to]: criteria[period.to] } : {};
}

/** The same time left, as the other period names it. */
export const carriedStatus = (status: string, from: Period, to: Period) =>
  status === from.none ? to.none : status;
