/** The number in a floor such as "12A", with two digits at least: "05". */
export const sanitizeFloor = (floor?: string | null) => floor?.match(/\d+/)?.[0].padStart(2, '0');
