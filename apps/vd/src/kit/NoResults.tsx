import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import emptyState from '@vd/kit/artwork/packed/emptyState.svg';
import { EmptyState } from '@vd/kit/empty-state/EmptyState';
import { View } from 'react-native';

/** A search that found nothing. */
export function NoResults() {
  const { formatMessage } = useLocalize();
  return (
    <View style={useTheme().leadsSearchNoResults.content}>
      <EmptyState
        imageSource={emptyState}
        title={formatMessage({ id: 'generic.no.found.title' })}
        titleProps={{ role: 'alert' }}
        body={formatMessage({ id: 'generic.no.found.description' })}
      />
    </View>
  );
}
