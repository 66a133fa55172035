import { tell } from '@core/notices';
import type { Outcome } from '@core/usecase';
import { useNavigation } from '@react-navigation/native';
import { useSetAtom } from 'jotai';
import { useTexts } from '../useTexts';
import { notificationBannerAtom } from './reportAtoms';

/** Tells the agent how something ended: here, or wherever they are by then. */
export function useAnnounce(topic: 'reportGeneration' | 'feedbackSubmission') {
  const t = useTexts();
  const notify = useSetAtom(notificationBannerAtom);
  const host = useNavigation().getParent();
  return ({ status }: Outcome) => {
    const variant = status === 'success' ? 'success' : 'error';
    const message = t(`notification.${variant}.${topic}`);
    const isHere = host?.isFocused() ?? true;
    if (isHere) notify({ visible: true, variant, message });
    else tell({ text: message, isFailure: variant === 'error' });
  };
}
