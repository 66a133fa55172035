import { BuildProfile } from '@core/env';
import { useAtomValue } from 'jotai';
import { buildProfileAtom } from '../../../draft/state';
import { useStepTexts } from '../../../kit/fields/useStepTexts';

export interface TextInputProps {
  /** Whether it is the text of the agent's own brand, or in Thailand the Thai one. */
  isPrimary?: boolean;
  isRequired?: boolean;
}

/** What stands beside the name of a headline or a description. */
export function useTextNote({ isPrimary = true, isRequired }: TextInputProps) {
  const t = useStepTexts();
  const isThai = useAtomValue(buildProfileAtom) === BuildProfile.Thailand;
  const notes = [
    isThai && t(isPrimary ? 'in_thai' : 'in_english'),
    isRequired ? t('required') : !isPrimary && t('optional'),
  ].filter(Boolean);
  return notes.length > 0 ? `(${notes.join(', ')})` : undefined;
}
