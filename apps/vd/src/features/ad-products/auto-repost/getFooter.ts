import { getIsTabsUiAvailable } from './schedules';

interface State {
  /** A new plan has just been made. */
  isSummary: boolean;
  /** The plan was changed in the editor, and saved there. */
  isRepostEditCompleted: boolean;
  /** The listing has a plan. */
  isEditingAutoRepost: boolean;
  isRecurring: boolean;
  hasEnoughCredits: boolean;
}

interface Footer {
  text: string;
  action: 'create' | 'stop' | 'finish';
  isEnabled: boolean;
}

/** What the main button below a plan says and does. */
export function getFooter({
  isSummary,
  isRepostEditCompleted,
  isEditingAutoRepost,
  isRecurring,
  hasEnoughCredits,
}: State): Footer {
  if (isRepostEditCompleted && getIsTabsUiAvailable()) {
    return { text: 'auto_repost.schedule_now', action: 'finish', isEnabled: true };
  }
  if (isRepostEditCompleted || (isSummary && isRecurring)) {
    return { text: 'auto_repost.stop', action: 'stop', isEnabled: true };
  }
  if (isSummary) return { text: 'common.done', action: 'finish', isEnabled: hasEnoughCredits };
  return isEditingAutoRepost
    ? { text: 'auto_repost.stop', action: 'stop', isEnabled: true }
    : { text: 'auto_repost.schedule_now', action: 'create', isEnabled: hasEnoughCredits };
}
