import { Palette } from './Palette';

export type Elevation = {
  offset: { x: number; y: number };
  color: string;
  alpha: number;
  blur: number;
};

const shadows = (alpha: number, direction: 1 | -1) => {
  const shadow = (distance: number): Elevation => ({
    offset: { x: 0, y: distance * direction },
    color: Palette.gray[70],
    alpha,
    blur: distance * 2,
  });
  return { small: shadow(2), medium: shadow(4), large: shadow(8) };
};

export const BaseElevation = {
  soft: { down: shadows(0.12, 1), up: shadows(0.12, -1) },
  hard: { down: shadows(0.2, 1), up: shadows(0.2, -1) },
};
