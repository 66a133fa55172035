/** Shows a stretch between `<b>` and `</b>` of a parsed text without its marks. */
export const renderBracketParsedText = (match: string) => match.replace(/<\/?b>/gi, '');
