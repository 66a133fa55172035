import { useTranslate } from '@core/i18n';
import { type FailureProps, RetryNotice } from '@core/result-ui';
import { StyleSheet, View } from 'react-native';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { TitleBar } from './TitleBar';

/** Stands in the place of a listing that did not load. */
export function UnifiedLPIErrorView({ retry }: Pick<FailureProps, 'retry'>) {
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
