export interface TextChunk {
  start: number;
  /** Exclusive. */
  end: number;
  highlight: boolean;
}

export interface FindAllRequest {
  textToHighlight: string;
  searchWords: readonly string[];
  /** Words are always taken as they are typed, never as patterns. */
  autoEscape?: true;
  /** Finds words by their beginning only. */
  prefix?: boolean;
}

// Thai has neither capitals nor spaces between its words, so there a word may begin anywhere.
const continuesWord = (character = '') =>
  /\d/.test(character) || character.toLowerCase() !== character.toUpperCase();

/** Cuts a text into what matches a word, in capitals or not, and what does not. */
export function findAll({ textToHighlight, searchWords, prefix }: FindAllRequest) {
  const text = textToHighlight.toLowerCase();
  const marks = new Array<boolean>(textToHighlight.length).fill(false);

  for (const word of searchWords.filter(Boolean).map((typed) => typed.toLowerCase())) {
    for (let at = text.indexOf(word); at >= 0; at = text.indexOf(word, at + 1)) {
      if (!prefix || !continuesWord(text[at - 1])) marks.fill(true, at, at + word.length);
    }
  }

  const chunks: TextChunk[] = [];
  marks.forEach((highlight, index) => {
    const last = chunks.at(-1);
    if (last?.highlight === highlight) last.end = index + 1;
    else chunks.push({ start: index, end: index + 1, highlight });
  });
  return chunks;
}
