import { RetryNotice } from '@core/result-ui';
import { useLocalize } from '../useLocalize';

/** Stands in the place of rows that did not load. */
export function SomethingWentWrong({ onRetry }: { onRetry: () => void }) {
  const { formatMessage } = useLocalize();
  return (
    <RetryNotice
      testID="performance-report-error-state"
      title={formatMessage({ id: 'error.title' })}
      description={formatMessage({ id: 'error.subtitle' })}
      retryText={formatMessage({ id: 'error.retry' })}
      onRetry={onRetry}
    />
  );
}
