import { drawnIcon } from './drawnIcon';

const disc = 'M12 2a10 10 0 1 0 0 20a10 10 0 0 0 0 -20z';

export const BlockFill = drawnIcon(
  'solid',
  'M5 20v-15a2 2 0 0 1 2 -2h10a2 2 0 0 1 2 2v15h1a1 1 0 0 1 0 2h-16a1 1 0 0 1 0 -2z' +
    'M9 7v2h2v-2zM13 7v2h2v-2zM9 11v2h2v-2zM13 11v2h2v-2zM10 16v4h4v-4z',
);
export const MinusCircleRemoveFill = drawnIcon(
  'solid',
  `${disc}M8 11a1 1 0 0 0 0 2h8a1 1 0 0 0 0 -2z`,
);
export const OrlLogoFill = drawnIcon('solid', `${disc}M12 8a4 4 0 1 1 0 8a4 4 0 0 1 0 -8z`);
export const OrlLogoOutline = drawnIcon(
  'lines',
  'M12 3a9 9 0 1 0 0 18a9 9 0 0 0 0 -18zM12 8a4 4 0 1 0 0 8a4 4 0 0 0 0 -8z',
);
export const RoomRoomForRentRoomOnlyFill = drawnIcon(
  'solid',
  'M6 20v-16a2 2 0 0 1 2 -2h8a2 2 0 0 1 2 2v16h2a1 1 0 0 1 0 2h-16a1 1 0 0 1 0 -2z' +
    'M14.5 11a1.2 1.2 0 1 0 0 2.4a1.2 1.2 0 0 0 0 -2.4z',
);
export const TotavoCreditFill = drawnIcon('solid', `${disc}M7.5 7.5v2h3.5v7.5h2v-7.5h3.5v-2z`);
export const VdLogoOutline = drawnIcon(
  'lines',
  'M7 3h10a4 4 0 0 1 4 4v10a4 4 0 0 1 -4 4h-10a4 4 0 0 1 -4 -4v-10a4 4 0 0 1 4 -4zM8 8l4 8l4 -8',
);
