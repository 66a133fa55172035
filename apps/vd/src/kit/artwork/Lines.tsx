import { Path, type PathProps } from 'react-native-svg';

/** The stroke of all outlined artwork. */
export const Lines = (path: PathProps) => (
  <Path fill="none" strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round" {...path} />
);
