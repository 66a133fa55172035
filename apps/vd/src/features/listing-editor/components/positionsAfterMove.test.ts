import { positionsAfterMove } from './positionsAfterMove';

test.each([
  [0, 3, [3, 0, 1, 2, 4]],
  [3, 1, [0, 2, 3, 1, 4]],
  [4, 4, [0, 1, 2, 3, 4]],
])('moved from %i to %i, five items stand at %j', (from, to, positions) => {
  expect(positionsAfterMove(5, from, to)).toEqual(positions);
});
