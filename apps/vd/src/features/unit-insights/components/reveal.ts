/** How far the items of a text are revealed. */
export interface Reveal {
  /**
   * Items before this one show whole, and those after it not at all.
   */
  currentItemIndex: number;
  currentCharIndex: number;
  isComplete: boolean;
}

type Items = readonly string[];

export const hidden: Reveal = { currentItemIndex: 0, currentCharIndex: 0, isComplete: false };

/**
 * An empty list gives index -1 and 0 characters, already complete, so a slice up to index + 1 is
 * empty too.
 */
export const revealed = (items: Items): Reveal => ({
  currentItemIndex: items.length - 1,
  currentCharIndex: items.at(-1)?.length ?? 0,
  isComplete: true,
});

/** One character more, then the next item, then the end. */
function revealNext(items: Items, reveal: Reveal): Reveal {
  // For ['Ab', 'Cd'] it takes 6 steps from `hidden` to the end: A, b, the change of item, C, d,
  // completion.
  const { currentItemIndex, currentCharIndex } = reveal;
  if (currentCharIndex < (items[currentItemIndex]?.length ?? 0)) {
    return { ...reveal, currentCharIndex: currentCharIndex + 1 };
  }
  if (currentItemIndex < items.length - 1) {
    return { ...reveal, currentItemIndex: currentItemIndex + 1, currentCharIndex: 0 };
  }
  return { ...reveal, isComplete: true };
}

/**
 * With no steps to take, or once complete, the same object comes back, so React sees no change of
 * state.
 */
export function revealMore(items: Items, reveal: Reveal, steps: number) {
  let now = reveal;
  for (let step = 0; step < steps && !now.isComplete; step += 1) now = revealNext(items, now);
  return now;
}

export const shownPart = (item: string, index: number, reveal: Reveal) =>
  index === reveal.currentItemIndex ? item.slice(0, reveal.currentCharIndex) : item;
