export const removeConsecutiveNewLines = (text: string) => text.replaceAll('\n\n', '\n');
