/*
 * Offers the two event types as radio buttons, offline first, and keeps the choice in the shared
 * form through eventTypeAtom. The choices are listed by hand, so a new enum member does not appear
 * until it is added here, along with a text under create_event_type_ plus its value. The choice
 * also decides whether the form asks for a place or a link.
 */
import { EventTypes } from '@core/services/marketplace-bff';
import { RadioGroup } from '@tessel/selection';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { eventTypeAtom } from './eventFormAtoms';

/** Whether people meet at a place or online. */
export function EventTypeInput() {
  const translate = useAgentsTranslation();
  const [type, setType] = useAtom(eventTypeAtom);
  return (
    <View style={{ gap: useTessel().spacing('x3') }}>
      <Text typography="label/s">{translate('create_event_type_title')}</Text>
      <RadioGroup value={type} onValueChange={setType} labelFirst={false}>
        <View style={styles.row}>
          {[EventTypes.Offline, EventTypes.Online].map((choice) => (
            <RadioGroup.Radio key={choice} value={choice} testID={`event-type-${choice}`}>
              <RadioGroup.Radio.Label>
                {translate(`create_event_type_${choice}`)}
              </RadioGroup.Radio.Label>
            </RadioGroup.Radio>
          ))}
        </View>
      </RadioGroup>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', marginLeft: -16 } });
