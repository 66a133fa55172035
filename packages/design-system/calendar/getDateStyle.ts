import type { Tessel } from '@tessel/theme';
import type { ViewStyle } from 'react-native';

export type DateState = {
  selected: boolean;
  range?: 'in-range' | 'range-start' | 'range-end';
};

/** What a cell is in a selection of one day, or of a first and a last one. */
export function dateState(day: number, [start, end]: (number | undefined)[]): DateState {
  const selected = day === start || day === end;
  if (start === undefined || end === undefined || start === end) return { selected };
  if (selected) return { selected, range: day === start ? 'range-start' : 'range-end' };
  return { selected, range: day > start && day < end ? 'in-range' : undefined };
}

/** The ends of a range are round on the outside, so that it reads as one band. */
export function getDateStyle(
  { borderRadius, calendarBorderRadius, color }: Tessel,
  { selected, range }: DateState,
): ViewStyle {
  if (!selected) {
    return range === 'in-range' ? { backgroundColor: color('fill/active/secondary') } : {};
  }
  const radius = borderRadius(calendarBorderRadius());
  const corners = {
    'range-start': { borderTopLeftRadius: radius, borderBottomLeftRadius: radius },
    'range-end': { borderTopRightRadius: radius, borderBottomRightRadius: radius },
    'in-range': { borderRadius: radius },
  };
  return { backgroundColor: color('fill/active/primary'), ...corners[range ?? 'in-range'] };
}
