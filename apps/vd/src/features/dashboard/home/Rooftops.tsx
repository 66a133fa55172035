import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Lines } from '@vd/kit/artwork/Lines';
import Svg, { Path } from 'react-native-svg';

const walls = 'M14 96V62H46V96M64 96V30H96V96M112 96V66H150V96M168 96V18H200V96M218 96V58H252V96';
const roofs = 'M8 62L30 44 52 62zM106 66L131 46 156 66zM212 58L235 40 258 58z';
const windows =
  'M74 42h0M86 42h0M74 56h0M86 56h0M74 70h0M86 70h0M178 32h0M190 32h0M178 48h0M190 48h0M178 64h0M190 64h0M178 80h0M190 80h0';

/** The street behind the greeting. */
export function Rooftops() {
  const { home, colors } = useTheme();
  return (
    <Svg viewBox="0 0 264 96" width={220} height={80} style={home.rooftops} aria-hidden>
      <Path d={roofs} fill={colors.pink} />
      <Lines d={walls} stroke={colors.pink} strokeWidth={2} />
      <Lines d={windows} stroke={colors.pink} strokeWidth={4} />
    </Svg>
  );
}
