import { memo } from 'react';
import { drawing } from '../drawing';
import { Lines } from '../Lines';

const gear =
  'M10.6 3.8Q12 1.8 13.4 3.8 14.8 5.8 17.2 5.3 19.6 4.9 19.2 7.3 18.7 9.7 20.7 11.1 22.7 12.5 20.7 13.9 18.7 15.3 19.2 17.7 19.6 20.1 17.2 19.7 14.8 19.2 13.4 21.2 12 23.2 10.6 21.2 9.2 19.2 6.8 19.7 4.4 20.1 4.8 17.7 5.3 15.3 3.3 13.9 1.3 12.5 3.3 11.1 5.3 9.7 4.8 7.3 4.4 4.9 6.8 5.3 9.2 5.8 10.6 3.8z';
const hub = 'M12 9.3a3.2 3.2 0 1 0 0 6.4a3.2 3.2 0 1 0 0-6.4z';

export const SettingsOutlined = memo(
  drawing({ width: 24, height: 25, fill: 'none' }, <Lines d={gear + hub} stroke="#0D1011" />),
);
