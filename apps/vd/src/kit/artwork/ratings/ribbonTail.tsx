import { Path } from 'react-native-svg';
import { Gradient, TEAL } from '../Gradient';

/** The left tail of a ribbon: notched on its left, and folded behind the banner on its right. */
export const ribbonTail = (
  <>
    <Gradient colors={TEAL}>
      {(paint) => (
        <Path
          d="M0 4H27.059A4.941 4.941 0 0 1 32 8.941V23.059A4.941 4.941 0 0 1 27.059 28H0L7 16z"
          fill={paint}
        />
      )}
    </Gradient>
    <Path d="M18 28L32 14V23.059A4.941 4.941 0 0 1 27.059 28z" fill="#000" fillOpacity={0.4} />
  </>
);
