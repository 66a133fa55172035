export { capitalizeEveryWord } from './capitalizeEveryWord';
export { capitalizeFirstLetter } from './capitalizeFirstLetter';
export { localeSingularOrMultiple } from './localeSingularOrMultiple';
export { renderBracketParsedText } from './renderBracketParsedText';
export { replaceQuotes } from './replaceQuotes';
export { toTitleCase } from './toTitleCase';
export { unescapeHtml } from './unescapeHtml';
