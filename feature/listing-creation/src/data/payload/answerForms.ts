import { toRFC3339 } from '@core/i18n';
import { stringToArray } from './stringToArray';

/** How an answer is written in a listing of the service, and read from there. */
export interface AnswerForm {
  write(answer: unknown): unknown;
  read(written: unknown): unknown;
}

const isPlain = (value: unknown) => ['string', 'number', 'boolean'].includes(typeof value);

/** As the draft holds it. */
export const plain: AnswerForm = {
  write: (answer) => answer,
  read: (written) => (isPlain(written) ? written : null),
};

/** As it is, but an empty text says nothing. */
export const filled: AnswerForm = { ...plain, write: (answer) => answer || undefined };

/** Codes, in the draft joined by commas. */
export const codes: AnswerForm = {
  write: (answer) => stringToArray(answer as string | undefined),
  read: (written) => (Array.isArray(written) ? written.join(',') : null),
};

/** A code in an object of its own. */
export const coded: AnswerForm = {
  write: (answer) => (answer ? { code: answer } : undefined),
  read: (written) => plain.read((written as { code?: unknown } | null)?.code),
};

export const codedOrNull: AnswerForm = {
  ...coded,
  write: (answer) => ({ code: answer || null }),
};

export const moment: AnswerForm = {
  write: (answer) => answer && toRFC3339(answer as Date),
  read: (written) => {
    const date = new Date(String(written));
    return Number.isNaN(date.getTime()) ? null : date;
  },
};

/** 0 and -1 both are a flat without a separate bedroom. */
export const bedrooms: AnswerForm = { ...plain, write: (answer) => (answer === 0 ? -1 : answer) };

/** Yes, no, or, as null, that the agent prefers not to say. */
export const yesNoOrNull: AnswerForm = {
  write: (answer) => {
    try {
      const value: unknown = JSON.parse(String(answer));
      return typeof value === 'boolean' ? value : null;
    } catch {
      return null;
    }
  },
  // The reply that holds null for it comes without it.
  read: (written) => String(written ?? null),
};
