/*
 * Pins down where the pitch checks draw their borders, and how a failed save becomes an error to
 * show.
 */
import { mapSellerPitchExceptionToValidationError, validateSellerPitch } from './validation';

// A number needs nine characters from first to last digit: 91234567 has eight and passes, 9123
// 4567 has nine with its space. A text with both faults reports the emoji, which is tested first.
test.each([
  ['   ', undefined],
  ['I sell fast, e.g. in weeks. Call me.', undefined],
  ['Ring 91234567', undefined],
  ['Ring 9123 4567', 'contact_info'],
  ['Active 2019-2021', 'contact_info'],
  ['Write to mei@example.test', 'contact_info'],
  ['See HTTPS://x', 'contact_info'],
  ['Sold.completely', 'contact_info'],
  ['Find me at wa.me/6591234567', 'contact_info'],
  ['Sold ✓', 'emoji'],
  ['Sold 🏠 mei@example.com', 'emoji'],
  ['Best ⭐ agent ©', undefined],
])('%j has the error %s', (text, error) => {
  expect(validateSellerPitch(text)).toBe(error);
});

test('a refused word is told from every other failure', () => {
  expect(mapSellerPitchExceptionToValidationError('seller_pitch_racist_error')).toBe('racial');
  expect(mapSellerPitchExceptionToValidationError()).toBe('save_failed');
});
