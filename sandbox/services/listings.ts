/*
 * Hands out the rules by which a listing's price and headline can be checked. They are built once
 * when the module loads and sent as data, with the patterns as text; nothing is checked here.
 */
import { query, signedIn } from '../checks';
import type { Routes } from '../World';

/**
 * Turns each pair into a step object and keeps the order of the steps.
 */
const rule = (ruleName: string, ...steps: [type: string, condition: string][]) => ({
  ruleName,
  steps: steps.map(([type, condition]) => ({ type, condition })),
});

const digits = rule('maxDigitSequence', ['neg-regex', '\\d{7,}']);
/**
 * The back reference finds a word that directly follows itself, as in "new new".
 */
const repetition = rule('noRepetitiveWords', ['neg-regex', '\\b(\\w+)\\s+\\1\\b']);
const punctuation: [type: string, condition: string] = ['neg-regex', '\\s[,.!?]'];
/**
 * This goes inside a character class, so the hyphen is escaped: bare between + and ! it would form
 * a range in reversed order, and the pattern would be invalid.
 */
const sign = "\\s.,'&()/+\\-!%$#@:?";

const additionalRules = {
  headline: [
    rule('firstLetterInSentenceCapitalized', ['split', '[.!?]\\s+'], ['regex', '^[^a-z]']),
    rule('allowedCharacters', ['regex', `^[\\w${sign}]*$`]),
    digits,
    rule('punctuationPosition', punctuation),
    rule(
      'onlyFirstLetterInWordCapitalized',
      ['split', '\\s+'],
      ['remove', '[^A-Za-z]'],
      ['neg-regex', '^[A-Z]{6,}$'],
    ),
    repetition,
  ],
  headline_th: [
    rule('allowedCharactersWithThai', ['regex', `^[\\w\\u0E00-\\u0E7F${sign}]*$`]),
    digits,
    rule('punctuationPositionWithThai', punctuation),
    repetition,
  ],
};

/** What a price may be, by the type of property and of listing. */
const rules = Object.fromEntries(
  ['CONDO', 'HDB', 'LANDED'].flatMap((type) => [
    [`${type}__SALE`, { fields: { price: { field: 'price', range: { min: 10_000 } } } }],
    [`${type}__RENT`, { fields: { price: { field: 'price', range: { min: 100 } } } }],
  ]),
);

/**
 * The sign-in check is bound to this one route, not to the whole app.
 */
export const routes: Routes = (app, world) => {
  app.get('/v5/listings/rules', signedIn(world), (c) => {
    query(c, 'country', 'brand');
    return c.json({ rules, additionalRules });
  });
};
