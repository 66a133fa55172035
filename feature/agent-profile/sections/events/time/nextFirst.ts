import { singaporeNow } from './slots';

/** The service may leave out any of them. */
type Timed = Partial<
  Record<'startDate' | 'startTime' | 'endDate' | 'endTime', string | null | undefined>
>;

/** As 2030-12-31 14:30:00, which sorts by itself. */
const momentOf = (day?: string | null, time?: string | null) =>
  `${(day ?? '').replace(/^(\d{2})-(\d{2})-(\d{4}).*/, '$3-$2-$1')} ${/\d{2}:\d{2}:\d{2}/.exec(time ?? '') ?? ''}`;

/** What comes next stands before what is later, and what is over behind, the last of it first. */
export function nextFirst<Event extends Timed>(events: readonly Event[]) {
  const now = singaporeNow().toISOString().replace('T', ' ');
  const startOf = ({ startDate, startTime }: Event) => momentOf(startDate, startTime);
  const isOver = ({ startDate, startTime, endDate, endTime }: Event) =>
    momentOf(endDate || startDate, endTime || startTime) < now;
  const sorted = [...events].sort((one, other) => startOf(one).localeCompare(startOf(other)));
  return [...sorted.filter((event) => !isOver(event)), ...sorted.filter(isOver).reverse()];
}
