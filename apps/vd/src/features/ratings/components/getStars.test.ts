import { getStars } from './getStars';

const marks = { filled: '*', partial: '/', empty: '.' };

test.each([
  [4.75, '****/'],
  [4.7951, '*****'],
  [4.25, '****.'],
  [0.3, '/....'],
  [5, '*****'],
  [undefined, '.....'],
  [Number.NaN, '.....'],
])('a rating of %s shows %s', (rating, stars) => {
  expect(
    getStars(rating)
      .map((kind) => marks[kind])
      .join(''),
  ).toBe(stars);
});
