import { useAtomValue, useSetAtom } from 'jotai';
import { useKelpioAnalytics } from '../access';
import { commonFiltersAtom, transactionProjectAtom } from '../state';
import { generateReportActionAtom, generateReportResultAtom } from './reportAtoms';
import { useAnnounce } from './useAnnounce';

/** The sales on the screen as a document that the agent hands on. */
export function useReport() {
  const { trackKelpioDownloadReportEvent } = useKelpioAnalytics();
  const announce = useAnnounce('reportGeneration');
  const { sector, city, state } = useAtomValue(commonFiltersAtom);
  const { projectName } = useAtomValue(transactionProjectAtom);
  const generate = useSetAtom(generateReportActionAtom);

  return {
    isLoading: useAtomValue(generateReportResultAtom)?.status === 'loading',
    async downloadReport() {
      const outcome = await generate();
      if (!outcome) return;
      announce(outcome);
      if (outcome.status === 'success') {
        trackKelpioDownloadReportEvent({
          searchTerm: projectName ?? city ?? state ?? '',
          propertyType: sector,
        });
      }
    },
  };
}
