import { useTranslate } from '@core/i18n';
import { type FailureProps, ResultLoader, RetryNotice } from '@core/result-ui';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  entrySourceAtom,
  listingManagementResultAtom,
  onErrorAtom,
  useListingMetaStatus,
  useOverviewResult,
  useReloadNumbers,
} from '../state';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { useUnifiedLPIAnalytics } from '../useUnifiedLPIAnalytics';
import { InsightsPage } from './InsightsPage';
import { TitleBar } from './TitleBar';

export function UnifiedLPIScreen() {
  const { result, reload } = useListingMetaStatus();
  const reloadNumbers = useReloadNumbers();
  const { trackLanding, trackPerformanceOverviewImpression } = useUnifiedLPIAnalytics();
  const entrySource = useAtomValue(entrySourceAtom);
  const hasNumbers = useOverviewResult()?.status === 'success';
  useOnce(true, () => trackLanding(entrySource));
  useOnce(hasNumbers, trackPerformanceOverviewImpression);

  const onError = useAtomValue(onErrorAtom);
  useEffect(() => {
    if (result?.status === 'failure') onError?.(result.exception);
  }, [result, onError]);

  return (
    <ResultLoader
      atom={listingManagementResultAtom}
      onRetry={() => {
        reload();
        // Without a network, they were not had either.
        reloadNumbers();
      }}
      FailureComponent={UnifiedLPIErrorView}
    >
      <InsightsPage />
    </ResultLoader>
  );
}

/** Acts the first time that it is due. */
function useOnce(isDue: boolean, act: () => void) {
  const isDone = useRef(false);
  const actNow = useEffectEvent(act);
  useEffect(() => {
    if (!isDue || isDone.current) return;
    isDone.current = true;
    actNow();
  }, [isDue]);
}

/** Stands in the place of a listing that did not load. */
function UnifiedLPIErrorView({ retry }: Pick<FailureProps, 'retry'>) {
  const t = useTranslate(UnifiedLPITranslation.namespace);
  return (
    <View style={styles.screen}>
      <TitleBar />
      <View style={styles.notice}>
        <RetryNotice
          title={t('error.title')}
          description={t('error.subtitle')}
          retryText={t('error.retry')}
          onRetry={retry}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
