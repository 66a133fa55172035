import { useTranslate } from '@core/i18n';
import { Text } from '@tessel/text';
import { shrinking } from '@tessel/text/shrinking';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import type { Screen } from '../../base/Screen';
import { shownStepsAtom } from '../../draft/shownStepsAtom';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';

interface Props {
  screen: Screen;
  /** What the step asks, where its name does not say it. */
  title?: string;
}

/** What a step is about, and how far along it is. */
export function StepTitle({ screen, title }: Props) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const steps = useAtomValue(shownStepsAtom);
  const step = steps.findIndex((one) => one.screen === screen);
  const key = steps[step]?.title;
  return (
    <View style={[styles.row, { gap: spacing('x3') }]}>
      <Text typography="label/l" role="heading" style={shrinking}>
        {title ?? (key && t(key))}
      </Text>
      {key && (
        <Text typography="body/xs" color="text/active/secondary" style={styles.count}>
          {t('step_count', { step: step + 1, steps: steps.length })}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  count: { flexShrink: 0 },
});
