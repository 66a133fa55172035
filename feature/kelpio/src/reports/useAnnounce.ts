import type { Outcome } from '@core/usecase';
import { useSetAtom } from 'jotai';
import { useTexts } from '../useTexts';
import { notificationBannerAtom } from './reportAtoms';

/** Tells the agent how something ended. */
export function useAnnounce(topic: 'reportGeneration' | 'feedbackSubmission') {
  const t = useTexts();
  const notify = useSetAtom(notificationBannerAtom);
  return ({ status }: Outcome) => {
    const variant = status === 'success' ? 'success' : 'error';
    notify({ visible: true, variant, message: t(`notification.${variant}.${topic}`) });
  };
}
