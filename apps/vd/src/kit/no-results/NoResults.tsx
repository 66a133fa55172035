import emptyState from '@vd/artwork/packed/emptyState.svg';
import { EmptyState } from '@vd/kit/empty-state';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';

/** A search that found nothing. */
export function NoResults() {
  const { formatMessage } = useLocalize();
  return (
    <View style={useTheme().leadsSearchNoResults.content}>
      <EmptyState
        imageSource={emptyState}
        title={formatMessage({ id: 'generic.no.found.title' })}
        body={formatMessage({ id: 'generic.no.found.description' })}
      />
    </View>
  );
}
