/** On such a screen a sheet needs a larger share of the height for the same content. */
export const checkIsLessThenSixInchDevice = (screenHeight: number) => screenHeight <= 756;
