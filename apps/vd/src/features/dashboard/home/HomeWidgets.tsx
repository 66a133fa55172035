import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useStore } from '@vd/domain/useStore';
import { Button } from '@vd/kit/Button';
import { ServerErrorView } from '@vd/kit/ServerErrorView';
import { Text } from '@vd/kit/text/Text';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { WidgetFactory } from '../widgets/WidgetFactory';
import { fetchHome } from './fetchHome';
import { HomePlaceholder } from './HomePlaceholder';
import { useLast } from './useLast';

/** In milliseconds. */
const patience = 3000;

/**
 * Some widgets have another form with a feature flag. Waits a moment for the agent's flags, so that
 * nothing is drawn in one form and a second later in the other. The caller observes the store.
 */
function useKnownFlags() {
  const { features } = useStore();
  const [isPatient, setPatient] = useState(true);
  useEffect(() => {
    const timeout = setTimeout(() => setPatient(false), patience);
    return () => clearTimeout(timeout);
  }, []);
  return !isPatient || features.isKnown;
}

/** What the server lays out for this agent. */
export const HomeWidgets = observer(() => {
  const store = useStore();
  const { data, fetchStatus, showPlaceholder, ignoreWidget, isRefreshing } = store.dashboard;
  const { home } = useTheme();
  const { formatMessage } = useLocalize();
  const hasFailed = !!fetchStatus.error;
  // A failed fetch empties the store, but the agent goes on with what there was.
  const last = useLast(showPlaceholder || hasFailed ? undefined : data);
  const isFormKnown = useKnownFlags();
  if (showPlaceholder || !isFormKnown) return <HomePlaceholder />;

  const tryAgain = () => {
    store.netinfo.retry();
    fetchHome(store, true);
  };
  const { layout, widgets } = last ?? data;
  return (
    <>
      {hasFailed && last && (
        <View style={home.outdated}>
          <Text type="bodyRegular3" style={home.outdatedText}>
            {formatMessage({ id: 'home.outdated' })}
          </Text>
          <Button
            type={Button.types.Textonly}
            title={{ name: formatMessage({ id: 'netinfo.btn.try.again' }) }}
            isLoading={isRefreshing}
            onPress={tryAgain}
          />
        </View>
      )}
      {hasFailed && !last && <ServerErrorView onPressTryAgain={tryAgain} />}
      <WidgetFactory
        layout={layout?.filter((id) => !ignoreWidget.includes(id))}
        widgets={widgets}
      />
    </>
  );
});
