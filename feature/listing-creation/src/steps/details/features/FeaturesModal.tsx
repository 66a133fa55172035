/*
 * Shows the features of each group as chips in a modal and gathers a selection that reaches the
 * caller only through `onApply`. All groups share one list of codes, which starts from `chosen`.
 * Ticks change that list alone, so leaving through `onClose` drops them. The modal doesn't close
 * itself: the caller must unmount it after either callback, as `FeaturesField` does.
 */
import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TesselCustomModal } from '../../../widgets/TesselCustomModal';
import { useStepTexts } from '../../fields/useStepTexts';
import { type Feature, FeatureChips } from './FeatureChips';

interface Props {
  title: string;
  /**
   * The title serves as the React key of its group, so two groups must not share one.
   */
  groups: readonly { title: string; details: readonly Feature[] }[];
  /** What is chosen when the modal opens. */
  chosen: readonly string[];
  /** Receives the new choice; closing the modal otherwise changes nothing. */
  onApply: (codes: string[]) => void;
  onClose: () => void;
  testID: string;
}

/** All that can be chosen, by group. */
export function FeaturesModal({ title, groups, chosen, onApply, onClose, testID }: Props) {
  const t = useStepTexts();
  const { spacing } = useTessel();
  // The initial value is read on mount only. `FeaturesField` mounts the modal afresh at each
  // opening, so it starts from the current answer.
  const [selection, select] = useState([...chosen]);

  return (
    <TesselCustomModal visible onRequestClose={onClose}>
      <TesselCustomModal.Header title={title} onClose={onClose} />
      <TesselCustomModal.Body>
        <ScrollView contentContainerStyle={{ padding: spacing('x4'), gap: spacing('x6') }}>
          {groups.map((group) => (
            <View key={group.title} style={{ gap: spacing('x3') }}>
              <Text typography="label/s">{group.title}</Text>
              <View style={[styles.chips, { gap: spacing('x2') }]}>
                <FeatureChips
                  features={group.details}
                  chosen={selection}
                  onToggle={({ code, checked }) => {
                    // Removing the code first keeps it from being listed twice. With `BAL` chosen,
                    // ticking `SEAV` gives `BAL, SEAV`; unticking `BAL` then leaves `SEAV`.
                    const others = selection.filter((other) => other !== code);
                    select(checked ? [...others, code] : others);
                  }}
                  testID={`${testID}-modal`}
                />
              </View>
            </View>
          ))}
        </ScrollView>
      </TesselCustomModal.Body>
      <TesselCustomModal.Footer>
        <Button testID={`${testID}-modal-apply`} onPress={() => onApply(selection)}>
          <Button.Text>{t('features_apply')}</Button.Text>
        </Button>
      </TesselCustomModal.Footer>
    </TesselCustomModal>
  );
}

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap' } });
