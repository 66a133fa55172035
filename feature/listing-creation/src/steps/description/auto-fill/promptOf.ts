interface Wishes {
  tone: string;
  format: string;
  hints: readonly string[];
  /** What the service itself has suggested to ask for. */
  suggestions: readonly string[];
  hint: string;
}

/** What AI is asked for; empty when the agent has no wish. */
export const promptOf = ({ tone, format, hints, suggestions, hint }: Wishes) =>
  [
    tone && `Tone of voice: ${tone}.`,
    format && `Format: ${format}.`,
    hints.length > 0 && `Mention: ${hints.join(', ')}.`,
    ...suggestions,
    hint.trim(),
  ]
    .filter(Boolean)
    .join('\n');
