import { MediaTypes } from '@core/services/media';
import { agentAtom, invokerOf } from '@core/usecase';
import {
  downloadImage,
  getMimeType,
  isRemoteUrl,
  parseFileInfo,
} from '@feature/agent-profile/media/fileInfo';
import { isModerationEnabled } from '@feature/agent-profile/media/limits';
import { ModerateImageUseCase } from '@feature/agent-profile/media/mediaUseCases';
import { deriveModerationStatus } from '@feature/agent-profile/media/moderation/moderationStatus';
import { atom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { firstValueFrom } from 'rxjs';

type Verdict = 'checking' | 'overdue' | 'suspended' | 'approved';

/** In milliseconds. How long a check may hold up the agent. */
const patience = 20_000;

const verdictsAtom = agentAtom<Record<string, Verdict | undefined>>({});

/** Has a photo checked, once. A check that fails leaves it usable, and is made again later. */
const moderateAtom = atom(null, async (get, set, uri: string) => {
  if (get(verdictsAtom)[uri]) return;
  const write = (verdict?: Verdict) => set(verdictsAtom, { ...get(verdictsAtom), [uri]: verdict });
  write('checking');
  const overdue = setTimeout(() => write('overdue'), patience);
  const note = (verdict?: Verdict) => {
    clearTimeout(overdue);
    write(verdict);
  };
  const file = isRemoteUrl(uri) ? await downloadImage(uri).catch(() => undefined) : uri;
  if (!file) return note();
  const { fileName, extension } = parseFileInfo(file);
  const photo = { uri: file, name: fileName, type: getMimeType(extension, MediaTypes.Image) };
  const result = await firstValueFrom(invokerOf(get)(ModerateImageUseCase, photo));
  if (result.status !== 'success') return note();
  note(deriveModerationStatus(result).isSuspended ? 'suspended' : 'approved');
});

/** Tells what the guidelines say of each photo, of those that are stored already, too. */
export function useModerate(
  kind: Parameters<typeof isModerationEnabled>[0],
  uris: (string | undefined)[],
) {
  const moderate = useSetAtom(moderateAtom);
  const verdicts = useAtomValue(verdictsAtom);
  const unchecked = isModerationEnabled(kind) ? uris.filter(Boolean).join('\n') : '';
  useEffect(() => {
    for (const uri of unchecked.split('\n').filter(Boolean)) moderate(uri);
  }, [unchecked, moderate]);

  const whose = (verdict: Verdict) => uris.filter((uri) => uri && verdicts[uri] === verdict);
  return {
    // A stored photo is there for visitors already.
    isLoading: whose('checking').some((uri) => uri && !isRemoteUrl(uri)),
    isSuspended: whose('suspended').length > 0,
    verdictOn: (uri?: string) => (uri ? verdicts[uri] : undefined),
  };
}
