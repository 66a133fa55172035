import { type Notice, tell } from '@core/notices/tell';
import { useLocalize } from '@vd/base/locale/useLocalize';

let takeBack = () => {};

/** Puts away what failed last: beside the next try, it would read as if that had failed, too. */
export const forgetFailure = () => takeBack();

/** For what stands outside of the hook below, and has the words already. */
export function showFailure(text: string, retry?: () => void) {
  forgetFailure();
  takeBack = tell({ text, isFailure: true, retry });
}

/** Tells the agent how something went, on whatever screen they are by then. */
export function useOutcomes() {
  const { formatMessage } = useLocalize();
  return {
    tell(text: string, details?: Omit<Notice, 'text' | 'isFailure'>) {
      forgetFailure();
      tell({ ...details, text });
    },
    /** In the words of the service, if it gave any. */
    tellFailure: (reason?: string, otherwise = 'common.unexpected_error', retry?: () => void) =>
      showFailure(reason || formatMessage({ id: otherwise }), retry),
  };
}
