import { Surface, type SurfaceProps } from '@tessel/surface';
import { useTessel } from '@tessel/theme';

/** Holds a section of the details, on the grey of the page. */
export const DetailsCard = ({ style, ...card }: SurfaceProps) => (
  <Surface
    backgroundColor="fill/neutral/secondary"
    borderColor="border/active/secondary"
    borderWidth={1}
    borderRadius="medium"
    {...card}
    style={[{ padding: useTessel().spacing('x4') }, style]}
  />
);
