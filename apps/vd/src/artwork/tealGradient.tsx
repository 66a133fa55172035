import { Defs, LinearGradient, Stop } from 'react-native-svg';

/** Runs down and to the right over whatever `TEAL` fills. */
export const tealGradient = (
  <Defs>
    <LinearGradient id="artwork-teal" x1="0" y1="0" x2="1" y2="1">
      <Stop offset="0" stopColor="#007C80" />
      <Stop offset="1" stopColor="#0FB9BF" />
    </LinearGradient>
  </Defs>
);

export const TEAL = 'url(#artwork-teal)';
