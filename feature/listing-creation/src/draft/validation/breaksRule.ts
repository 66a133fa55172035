import type { ListingRuleEntity } from '@core/local-database';

type Steps = NonNullable<ListingRuleEntity['steps']>;

/**
 * Whether a text breaks a rule of the listings service. Steps cut the text into pieces and take
 * parts of them away; a test then finds the pieces that offend, and decides the rule if it finds one.
 */
export function breaksRule(text: string, steps: Steps) {
  let pieces = [text];
  for (const { type, regex } of steps) {
    const pattern = new RegExp(regex);
    const everywhere = new RegExp(regex, 'g');

    if (type === 'split') {
      // A group that takes no part in a match leaves a hole in the list.
      pieces = pieces.flatMap((piece) => piece.split(everywhere)).filter((it) => it !== undefined);
    } else if (type === 'remove') {
      pieces = pieces.map((piece) => piece.trim().replace(everywhere, ''));
    } else if (type === 'regex' || type === 'neg-regex') {
      pieces = pieces.filter((piece) => pattern.test(piece) === (type === 'neg-regex'));
      if (pieces.length > 0) return true;
    }
  }
  return false;
}
