import { Config } from '@core/env';

export const ValidationError = {
  Emoji: 'emoji',
  ContactInfo: 'contact_info',
  Racial: 'racial',
  SaveFailed: 'save_failed',
} as const;
export type ValidationError = (typeof ValidationError)[keyof typeof ValidationError];

/** The message of a save that was refused for a word that insults a race. */
export const SELLER_PITCH_RACIST_ERROR = 'seller_pitch_racist_error';

const emoji =
  /\u200D|\u20E3|[\uFE00-\uFE0F]|[\u2600-\u27BF\u{1F1E0}-\u{1F1FF}\u{1F300}-\u{1F3FF}\u{1F400}-\u{1F64F}\u{1F680}-\u{1F6FF}\u{1F900}-\u{1FAFF}\u{E0020}-\u{E007F}]/u;

const contactInfo = [
  /[a-zA-Z0-9._%+-]+@[a-zA-Z0-9.-]+\.[a-zA-Z]{2,}/,
  /\d[\d\s-]{7,12}\d/,
  /(?:https?:\/\/|www\.)\S/i,
  /[a-z\d-]\.(?:com|org|net|sg|my|io|co)/i,
];
const chatLinks = Config.CHAT_DOMAINS.split(',')
  .filter(Boolean)
  .map((domain) => `${domain}/`);

function hasContactInfo(text: string) {
  const lower = text.toLowerCase();
  return (
    contactInfo.some((pattern) => pattern.test(text)) ||
    chatLinks.some((link) => lower.includes(link))
  );
}

/** What keeps a pitch from being saved, as far as the app can tell by itself. */
export function validateSellerPitch(text: string): ValidationError | undefined {
  if (text.trim() === '') return undefined;
  if (emoji.test(text)) return ValidationError.Emoji;
  return hasContactInfo(text) ? ValidationError.ContactInfo : undefined;
}

export const mapSellerPitchExceptionToValidationError = (message?: string) =>
  message === SELLER_PITCH_RACIST_ERROR ? ValidationError.Racial : ValidationError.SaveFailed;
