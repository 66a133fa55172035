import { HttpFailure } from '@core/http';
import { ApiFailureError, extraErrorReason } from './initialLoadAtom';

const refused = new HttpFailure({ status: 503, headers: new Headers(), text: '' });

test.each([
  [new ApiFailureError('Reference', refused), 'Reference API failed to load. (Error code: 503)'],
  [new ApiFailureError('Listing', new Error()), 'Listing API failed to load.'],
  [refused, undefined],
])('%s is explained: %s', (failure, reason) => {
  expect(extraErrorReason(failure)).toBe(reason);
});
