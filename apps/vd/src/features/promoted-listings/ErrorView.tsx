import { EmptyState } from '@tessel/empty-state';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { SomethingWrong } from '@vd/kit/artwork/pictures/SomethingWrong';
import { injectViewId } from '@vd/kit/injectViewId';
import { View } from 'react-native';

/** Stands in the place of a campaign that could not be loaded. */
export function ErrorView({ onRetry }: { onRetry: () => void }) {
  const { formatMessage } = useLocalize();
  return (
    <EmptyState
      picture={
        <View {...injectViewId('error-image')}>
          <SomethingWrong />
        </View>
      }
      title={formatMessage({ id: 'oops.sorry' })}
      titleProps={injectViewId('error-title')}
      body={formatMessage({ id: 'something.wrong.try.again.later' })}
      bodyProps={injectViewId('error-description')}
      action={formatMessage({ id: 'netinfo.btn.try.again' })}
      actionTestID={injectViewId('error-retry')?.testID}
      onAction={onRetry}
      style={useTheme().netInfo.errorContainer}
      {...injectViewId('error-container')}
    />
  );
}
