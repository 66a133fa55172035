/*
 * Shows one chip for each event format and keeps the selection in the shared form through
 * eventFormatAtom. The enum value is used as the chip value, in the test id and in the translation
 * key, so a new format needs its own text. Until a choice is made the value is the empty string,
 * which matches no chip.
 */
import { EventFormats } from '@core/services/marketplace-bff';
import { SingleChips } from '@tessel/selection';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { eventFormatAtom } from './eventFormAtoms';

export function EventFormatInput() {
  const translate = useAgentsTranslation();
  const [format, setFormat] = useAtom(eventFormatAtom);
  return (
    <View style={{ gap: useTessel().spacing('x3') }}>
      <Text typography="label/s">{translate('create_event_format_title')}</Text>
      <SingleChips value={format} onSelectionChange={({ value }) => setFormat(value)}>
        <View style={styles.chips}>
          {Object.values(EventFormats).map((choice) => (
            <SingleChips.View key={choice} value={choice} testID={`event-format-${choice}`}>
              <SingleChips.View.Label>{translate(`event_format_${choice}`)}</SingleChips.View.Label>
            </SingleChips.View>
          ))}
        </View>
      </SingleChips>
    </View>
  );
}

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
