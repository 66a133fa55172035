import { Surface } from '@tessel/surface';
import type { DimensionValue, ViewProps } from 'react-native';

interface Props extends ViewProps {
  height: DimensionValue;
  width: DimensionValue;
}

/** Keeps the place of what is not there yet. */
export const Skeleton = ({ height, width, style, ...view }: Props) => (
  <Surface
    {...view}
    backgroundColor="fill/inactive/primary"
    borderRadius="small"
    style={[{ height, width }, style]}
  />
);
