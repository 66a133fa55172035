import { getSuspendedReason } from './getSuspendedReason';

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
