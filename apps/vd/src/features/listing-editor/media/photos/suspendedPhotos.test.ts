import { getBlacklistPositions } from '../section/getBlacklistPositions';
import { getSuspendedReason } from './getSuspendedReason';

test('a suspended photo does not come to stand for the listing', () => {
  const barredIn = (statuses: string) =>
    getBlacklistPositions({
      displayedData: statuses.split(' ').map((statusCode, id) => ({ id, statusCode })),
    }).map((rule) => rule && [rule(true, 0), rule(true, 1), rule()]);

  expect(barredIn('ACT SUSP SUSP ACT SUSP')).toEqual([
    null,
    [[0], [0], [0]],
    [[0, 1], [0], [0]],
    null,
    [[0], [0], [0]],
  ]);
  expect(barredIn('SUSP SUSP')).toEqual([null, [[0], [0], [0]]]);
});

const reasonOf = (moderatedAt: string | null, ...reasons: number[]) =>
  getSuspendedReason({
    formatMessage: ({ id }) => id.replace('suspended_photo.', ''),
    result: { moderatedAt, reasons: reasons.map((reasonId) => ({ reasonId })) },
  });

test('several reasons without a text of their own are explained by the first', () => {
  expect(reasonOf(null, 2)).toBe('not_moderated.watermark');
  expect(reasonOf('2026-01-01', 2)).toBe('moderated.watermark');
  expect(reasonOf('2026-01-01', 3, 2)).toBe('not_moderated.contact_details');
  expect([reasonOf(null), reasonOf(null, 99)]).toEqual(['default_reason', 'default_reason']);
});
