import { Icons } from '@vd/shell/constants/Icons';
import type { ValueOf } from '@vd/shell/constants/ValueOf';

export const CheckboxType = { Circle: 'circle', Square: 'square' } as const;
export type CheckboxTypeValue = ValueOf<typeof CheckboxType>;

const glyphs = {
  circle: { checked: Icons.OkCircled, unchecked: Icons.RadioUnchecked },
  square: { checked: Icons.SquareChecked, unchecked: Icons.SquareUnchecked },
};

export const getIconName = (type: CheckboxTypeValue, isChecked: boolean) =>
  glyphs[type][isChecked ? 'checked' : 'unchecked'];
