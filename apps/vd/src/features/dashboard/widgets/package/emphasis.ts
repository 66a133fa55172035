type Piece = [text: string, isStrong: boolean];

const isNumber = (word: string) => word !== '' && !Number.isNaN(Number(word.replaceAll(',', '')));

/** "120 credits": its number stands out. */
export const splitAmount = (amount: string) =>
  amount.split(/\s/).map((word, place): Piece => [`${word} `, place === 0 && isNumber(word)]);

/** "Valid until <strong>31 Dec</strong>": what is marked stands out, to the end of the text. */
export const splitValidity = (validity: string) =>
  validity
    .replace('</strong>', '')
    .split('<strong>')
    .map((text, place): Piece => [text, place > 0]);
