import { getSegments } from '@vd/kit/getSegments';

test.each([
  ['solid', 3, 1, 1, { width: '100%' }],
  ['dotted', 3, 2, 34, { width: 2, borderRadius: 1 }],
  ['dashed', 3, 1, 34, { width: 0.2 * 34 }],
  ['dashed', 5, 1, 20, { width: 4 }],
] as const)(
  'a %s line of size %i and height %i has %i segments',
  (type, size, height, count, style) => {
    expect(getSegments(type, size, height)).toMatchObject({ count, style: { ...style, height } });
  },
);
