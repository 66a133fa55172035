import { requestAtoms } from '@core/usecase';
import { isValidVideoUrl } from '@feature/agent-profile/media/videoLinks';
import { useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { profileUseCase } from '../../../data/profileUseCase';

export const ValidateLinkedMediaUseCase = profileUseCase(
  (repository, { html }: { html: string }) => repository.validateLinkedMedia(html),
  { isLoadingFirst: false },
);

const [validateLinkedMediaAction] = requestAtoms((invoke, request: { html: string }) =>
  invoke(ValidateLinkedMediaUseCase, request),
);

const pause = 500;

/** A link as it is typed. Once the agent pauses, the service is asked whether it takes the video. */
export function useVideoLink() {
  const validate = useSetAtom(validateLinkedMediaAction);
  const [link, setLink] = useState('');
  const [check, setCheck] = useState<'none' | 'pending' | 'refused' | 'passed'>('none');

  useEffect(() => {
    const html = link.trim();
    const isChecked = html !== '' && isValidVideoUrl(link);
    setCheck(isChecked ? 'pending' : 'none');
    if (!isChecked) return;

    let isCurrent = true;
    const timer = setTimeout(async () => {
      const outcome = await validate({ html });
      // A check that fails says nothing about the link; saving it will.
      const isRefused = outcome?.status === 'success' && outcome.data.isValid === false;
      if (isCurrent) setCheck(isRefused ? 'refused' : 'passed');
    }, pause);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [link, validate]);

  return {
    link,
    setLink,
    hasError: !isValidVideoUrl(link) || check === 'refused',
    isChecking: check === 'pending',
    isReady: check === 'passed',
  };
}
