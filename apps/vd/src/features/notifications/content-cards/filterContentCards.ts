import { Config } from '@core/env';
import type { ContentCard } from '@platform/messaging';

// In characters.
export const MAX_TITLE_LENGTH = 40;
export const MAX_DESCRIPTION_LENGTH = 450;
/** What the list shows of a description. */
export const MAX_DESCRIPTION_TRUNCATED_LENGTH = 80;
export const MAX_BUTTON_TEXT_LENGTH = 20;

export const NOTIFICATION_WIDGET_TYPE = 'deskora_notifications_center';
export const NOTIFICATION_BU = 'deskora';

/** A button needs a text, a target, and a way to open it. */
const isValidButtonBehaviour = ({ url, extras }: ContentCard) => {
  const { button1Label = '', button1Behaviour = '' } = extras;
  if (!button1Label && !button1Behaviour) return true;
  return !!url && !!button1Label && ['newtab', 'redirect'].includes(button1Behaviour);
};

function isForCentre(card: ContentCard) {
  const { title = '', cardDescription = '', created, dismissed, extras } = card;
  return (
    !!(title && cardDescription && extras.mobileIcon && created) &&
    title.length <= MAX_TITLE_LENGTH &&
    cardDescription.length <= MAX_DESCRIPTION_LENGTH &&
    (extras.button1Label ?? '').length <= MAX_BUTTON_TEXT_LENGTH &&
    isValidButtonBehaviour(card) &&
    !dismissed &&
    extras.widgetType === NOTIFICATION_WIDGET_TYPE &&
    extras.bu === NOTIFICATION_BU &&
    extras.marketplace === Config.COUNTRY
  );
}

/** The cards of the notification centre: what is pinned first, then the newest. */
export const filterContentCards = (cards: readonly ContentCard[]) =>
  cards
    .filter(isForCentre)
    .sort((a, b) => Number(b.pinned) - Number(a.pinned) || b.created - a.created);
