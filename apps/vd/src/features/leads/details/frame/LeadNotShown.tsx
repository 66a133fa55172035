import { DataNotFound } from '@vd/artwork/pictures/DataNotFound';
import { EmptyState } from '@vd/kit/empty-state';
import { ServerErrorView } from '@vd/kit/server-error-view';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { LEAD_DETAILS_ERROR_MESSAGE } from '../../model';

interface Props {
  error: unknown;
  onPressTryAgain: () => void;
}

/** Says why there are no details. A lead that is gone will not come back. */
export function LeadNotShown({ error, onPressTryAgain }: Props) {
  const { leadDetailsStyle } = useTheme();
  const { formatMessage } = useLocalize();
  if (error !== LEAD_DETAILS_ERROR_MESSAGE.NOT_FOUND) {
    return <ServerErrorView onPressTryAgain={onPressTryAgain} />;
  }
  return (
    <EmptyState
      imageSource={<DataNotFound />}
      title={formatMessage({ id: 'lead.details.not_found.title' })}
      body={formatMessage({ id: 'lead.details.not_found.desc' })}
      style={leadDetailsStyle.errorContainer}
    />
  );
}
