import { EmptyState } from '@tessel/empty-state';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { ServerError } from '@vd/kit/artwork/pictures/ServerError';
import { injectViewId } from '@vd/kit/injectViewId';
import type { StyleProp, ViewStyle } from 'react-native';

export interface ServerErrorViewProps {
  style?: StyleProp<ViewStyle>;
  onPressTryAgain: () => void;
}

/** Stands in the place of what could not be fetched. */
export function ServerErrorView({ style, onPressTryAgain }: ServerErrorViewProps) {
  const { formatMessage } = useLocalize();
  return (
    <EmptyState
      picture={<ServerError />}
      title={formatMessage({ id: 'netinfo.heading' })}
      body={formatMessage({ id: 'netinfo.detail' })}
      action={formatMessage({ id: 'netinfo.btn.try.again' })}
      actionTestID={injectViewId('server-error-cta')?.testID}
      onAction={() => onPressTryAgain()}
      style={[useTheme().netInfo.errorContainer, style]}
    />
  );
}
