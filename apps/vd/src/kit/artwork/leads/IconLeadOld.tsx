import { memo } from 'react';
import { Path } from 'react-native-svg';
import { drawing } from '../drawing';

export const IconLeadOld = memo(
  drawing(
    { width: 16, height: 16, fill: '#3E4246' },
    <Path
      d="M8 1a7 7 0 1 0 0 14a7 7 0 1 0 0-14zM7.3 4.2V8.4L10.4 10.2 11.1 9 8.7 7.6V4.2z"
      fillRule="evenodd"
    />,
  ),
);
