import type { StyleProp, TextStyle } from 'react-native';

export interface ParseRule {
  pattern: RegExp;
  style?: StyleProp<TextStyle>;
  /** Turns a match into what is shown in its place. */
  renderText?: (match: string) => string;
  onPress?: (match: string) => void;
}

/** A stretch of a text, with the rule that matched it. */
export interface TextPiece {
  text: string;
  rule?: ParseRule;
}

function cut(text: string, rule: ParseRule) {
  const pieces: TextPiece[] = [];
  let end = 0;
  for (const { 0: match, index } of text.matchAll(everyMatch(rule.pattern))) {
    if (!match) continue;
    if (index > end) pieces.push({ text: text.slice(end, index) });
    pieces.push({ text: match, rule });
    end = index + match.length;
  }
  if (end < text.length) pieces.push({ text: text.slice(end) });
  return pieces;
}

const everyMatch = (pattern: RegExp) =>
  pattern.global ? pattern : new RegExp(pattern, `${pattern.flags}g`);

/** Cuts a text at every match. What one rule has taken is closed to the next. */
export const parseText = (text: string, rules: readonly ParseRule[]) =>
  rules.reduce<TextPiece[]>(
    (pieces, rule) => pieces.flatMap((piece) => (piece.rule ? piece : cut(piece.text, rule))),
    [{ text }],
  );
