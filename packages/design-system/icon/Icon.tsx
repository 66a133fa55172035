import type { TesselIcon } from '@tessel/icons';
import { type ColorToken, useTessel } from '@tessel/theme';

export type IconProps = {
  icon: TesselIcon;
  color?: ColorToken;
  width?: number;
  height?: number;
  testID?: string;
  id?: string;
};

export function Icon({
  icon: Drawing,
  color = 'icon/active/primary',
  width = 24,
  height = 24,
  testID = 'tessel-icon',
  id,
}: IconProps) {
  const fill = useTessel().color(color);
  return <Drawing fill={fill} width={width} height={height} testID={testID} id={id} />;
}
Icon.displayName = 'Icon';
