import type { Outcome } from '@core/usecase';
import { useAgentsTranslation } from '../useAgentsTranslation';
import { useLoading } from './loading/useLoading';
import { useToast } from './toast/useToast';

interface Messages {
  waiting?: string;
  success?: string;
  failure?: string;
}

/**
 * Keeps the agent from the screen while a request runs, tells how it went, and resolves with whether
 * it went well.
 */
export function useSaving() {
  const translate = useAgentsTranslation();
  const { setIsLoading } = useLoading();
  const { showSuccess, showError } = useToast();

  return async (
    request: Promise<Outcome | undefined>,
    {
      waiting = translate('saving'),
      success = translate('saved_successfully'),
      failure = translate('failed_to_save'),
    }: Messages = {},
  ) => {
    setIsLoading({ isLoading: true, message: waiting });
    const outcome = await request.finally(() => setIsLoading(false));
    // Without an outcome a newer request tells how it went.
    if (outcome?.status === 'success') showSuccess({ title: success });
    if (outcome?.status === 'failure') {
      showError({ title: failure, message: translate('something_went_wrong') });
    }
    return outcome?.status === 'success';
  };
}
