/** On 24 by 24 points, with its clapper. */
export const bell = 'M6 10A6 6 0 0 1 18 10V13.5L20 17H4L6 13.5zM10 20A2.3 2.3 0 0 0 14 20M12 4V2.8';
