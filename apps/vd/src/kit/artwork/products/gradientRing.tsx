import { Circle } from 'react-native-svg';
import { drawing } from '../drawing';
import { Gradient } from '../Gradient';

/** A `fill` fills its inside. */
export const gradientRing = (...colors: string[]) =>
  drawing(
    { width: 34, height: 34, fill: 'none' },
    <Gradient colors={colors}>
      {(paint) => <Circle cx={17} cy={17} r={16} stroke={paint} strokeWidth={2} />}
    </Gradient>,
  );
