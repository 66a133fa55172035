import type { AnimationProps } from '@platform/animation';

const size = 200;
const middle: Point = [size / 2, size / 2];

type Point = readonly [x: number, y: number];

interface Disc {
  /** Red, green and blue, from 0 to 1. */
  color: readonly [number, number, number];
  diameter: number;
  /** The frames, 60 a second, in which the disc grows and fades. */
  first: number;
  last: number;
  /** In percent of the diameter. */
  growth: readonly [from: number, to: number];
  /** Where it ends; it starts in the middle. */
  target?: Point;
}

const ease = { i: { x: [0.3], y: [1] }, o: { x: [0.3], y: [0] } };

/** A change between two frames, as the Lottie format writes it. */
const change = (disc: Disc, from: readonly number[], to: readonly number[]) => ({
  a: 1,
  k: [
    { t: disc.first, s: from, ...ease },
    { t: disc.last, s: to },
  ],
});

const still = (k: unknown) => ({ a: 0, k });

const layerOf = (disc: Disc, index: number) => ({
  ty: 4,
  ind: index + 1,
  ip: disc.first,
  op: disc.last,
  st: 0,
  sr: 1,
  ks: {
    a: still([0, 0, 0]),
    r: still(0),
    p: change(disc, [...middle, 0], [...(disc.target ?? middle), 0]),
    s: change(disc, [disc.growth[0], disc.growth[0], 100], [disc.growth[1], disc.growth[1], 100]),
    o: change(disc, [80], [0]),
  },
  shapes: [
    {
      ty: 'gr',
      it: [
        { ty: 'el', p: still([0, 0]), s: still([disc.diameter, disc.diameter]) },
        { ty: 'fl', c: still([...disc.color, 1]), o: still(100), r: 1 },
        {
          ty: 'tr',
          p: still([0, 0]),
          a: still([0, 0]),
          s: still([100, 100]),
          r: still(0),
          o: still(100),
        },
      ],
    },
  ],
});

/** An animation of discs that spread and fade. */
export const animateDiscs = (discs: Disc[]): AnimationProps['source'] => ({
  v: '5.7.0',
  fr: 60,
  ip: 0,
  op: Math.max(...discs.map(({ last }) => last)),
  w: size,
  h: size,
  assets: [],
  layers: discs.map(layerOf),
});
