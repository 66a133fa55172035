import { EmptyState } from '@tessel/empty-state';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { NoResults as Picture } from '@vd/kit/artwork/pictures/NoResults';

interface Props {
  titleId?: string;
  descriptionId: string;
}

/** Stands in the place of slots or listings. */
export function NoResults({ titleId = 'apexa_agent.no_results_title', descriptionId }: Props) {
  const { formatMessage } = useLocalize();
  return (
    <EmptyState
      picture={<Picture />}
      title={formatMessage({ id: titleId })}
      body={formatMessage({ id: descriptionId })}
      style={useTheme().netInfo.errorContainer}
    />
  );
}
