import { useScreenEnd } from '@core/navigation';
import { Switch } from '@tessel/selection';
import { Surface } from '@tessel/surface';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import type { NewsSubscription, Preferences } from '@vd/domain/feedback/NewsSubscription';
import { useStore } from '@vd/domain/useStore';
import { injectViewId } from '@vd/kit/injectViewId';
import { Loader } from '@vd/kit/Loader';
import { ServerErrorView } from '@vd/kit/ServerErrorView';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

/** Which e-mails the agent wants. */
export const EmailPreferencesScreen = observer(() => {
  const { subscriptions: store } = useStore();
  const { loaded, subscriptions } = store.result;
  const { formatMessage } = useLocalize();
  const { tellFailure } = useOutcomes();
  const screenEnd = useScreenEnd();
  const [changing, setChanging] = useState<{ id: string; isOn: boolean }>();

  const load = () => void store.getSubscripion();
  useEffect(load, [store]);

  if (!loaded) return <Loader size="large" />;
  if (!subscriptions) return <ServerErrorView onPressTryAgain={load} />;
  return (
    <Surface backgroundColor="surface" style={styles.page}>
      <ScrollView contentContainerStyle={screenEnd}>
        {emailKinds.map(({ id, isOn, update }) => {
          const isChanging = changing?.id === id;
          const wasOn = isOn(subscriptions);
          const end = () => setChanging(undefined);
          return (
            <Switch
              key={id}
              // The switch moves at once, and back if the service refuses.
              checked={isChanging ? changing.isOn : wasOn}
              isLoading={isChanging}
              disabled={!!changing && !isChanging}
              onCheckedChange={() => {
                if (isChanging) return;
                setChanging({ id, isOn: !wasOn });
                store[update](!wasOn, end, () => {
                  end();
                  tellFailure();
                });
              }}
              style={styles.row}
              {...injectViewId(`email-${id}`)}
            >
              <Switch.Label>{formatMessage({ id: `email_preferences.${id}` })}</Switch.Label>
              <Switch.SecondaryText>
                {formatMessage({ id: `email_preferences.${id}.description` })}
              </Switch.SecondaryText>
            </Switch>
          );
        })}
      </ScrollView>
    </Surface>
  );
});

const styles = StyleSheet.create({ page: { flex: 1 }, row: { paddingHorizontal: 16 } });

interface EmailKind {
  /** Its texts. */
  id: string;
  isOn: (preferences: Preferences) => boolean;
  /** The operation that changes it. */
  update: Extract<keyof NewsSubscription, `update${string}`>;
}

/** The market news come daily, weekly or never, so that of their two switches one is on at most. */
const emailKinds: EmailKind[] = [
  {
    id: 'weekly_summary',
    isOn: ({ agentWeeklySummary }) => agentWeeklySummary === 1,
    update: 'updateWeeklySummary',
  },
  {
    id: 'daily_market_news',
    isOn: ({ marketNews }) => marketNews === 'DAILY',
    update: 'updateDailyMarketNews',
  },
  {
    id: 'weekly_market_news',
    isOn: ({ marketNews }) => marketNews === 'WEEKLY',
    update: 'updateWeeklyMarketNews',
  },
  {
    id: 'new_projects',
    isOn: ({ newProjectsAndLaunches }) => newProjectsAndLaunches === 'WEEKLY',
    update: 'updateNewProjectsAndLaunches',
  },
  {
    id: 'partners',
    isOn: ({ promotionalPartnerNews }) => promotionalPartnerNews === 1,
    update: 'updatePromotionalPartnerNews',
  },
];
