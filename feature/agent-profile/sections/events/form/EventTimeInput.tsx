/*
 * Lets the user choose the start and end of an event, each as a day and a half-hour slot. Four
 * fields share one bottom sheet, which shows a calendar or a list of slots depending on the field
 * pressed last. Each choice builds a new time object and drops the choices that depended on the
 * old one, so the fields are filled in order: start day, start time, end day, end time.
 */
import { BuildProfile } from '@core/env';
import { Calendar } from '@tessel/calendar';
import { CalendarDaysOutline } from '@tessel/icons';
import { RadioGroup } from '@tessel/selection';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom } from 'jotai';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TesselBottomModalWrapper } from '../../../kit/sheet/TesselBottomModalWrapper';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { dayOf } from '../time/formatEventTime';
import {
  type EventTime,
  endSlotsOf,
  formatDateToDDMMYYYY,
  singaporeToday,
  slotLabel,
  startSlotsOf,
} from '../time/slots';
import { eventTimeAtom } from './eventFormAtoms';
import { PickerField } from './PickerField';

/**
 * Adds a sentence to the note below the fields in the Thailand build only.
 */
const isInThailand = BuildProfile.select({ thailand: true, default: false });

/**
 * Gives the order of the two rows and, through the type below, the prefixes of the keys in the
 * time object: start leads to startDate and startTime, end to endDate and endTime.
 */
const ends = ['start', 'end'] as const;
type End = (typeof ends)[number];

interface Field {
  end: End;
  kind: 'date' | 'time';
}

/** The earlier choice clears the later ones, which may no longer fit. */
const withDay = (time: EventTime, end: End, day: string): EventTime =>
  end === 'start'
    ? { startDate: day, startTime: '' }
    : { ...time, endDate: day, endTime: undefined };

/**
 * A new start time drops the end day and end time. With a start at 22:30 and an end at 23:00 on
 * the same day, choosing 21:00 as the start leaves only the start day and 21:00. An end time
 * changes nothing else.
 */
const withSlot = ({ startDate, ...time }: EventTime, end: End, slot: string): EventTime =>
  end === 'start' ? { startDate, startTime: slot } : { startDate, ...time, endTime: slot };

/** When the event begins and ends, in Singapore time. */
export function EventTimeInput() {
  const translate = useAgentsTranslation();
  const { spacing } = useTessel();
  const [time, setTime] = useAtom(eventTimeAtom);
  // It stays while its sheet closes.
  const [{ end, kind: openKind }, setPressed] = useState<Field>({ end: 'start', kind: 'date' });
  // Kept apart from the pressed field, so that closing does not switch the content of the sheet
  // while it is still visible.
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  // Worked out again on each render from the current choices. An empty list disables its time
  // field: the end time, for example, cannot be opened before an end day is chosen.
  const slots = { start: startSlotsOf(time), end: endSlotsOf(time) };

  const field = (of: End, kind: Field['kind']) => (
    <PickerField
      title={translate(`create_event_${of}_${kind}_title`)}
      placeholder={translate(`create_event_${of}_${kind}_placeholder`)}
      icon={kind === 'date' ? CalendarDaysOutline : null}
      value={kind === 'date' ? time[`${of}Date`] : slotLabel(time[`${of}Time`])}
      disabled={kind === 'time' && slots[of].length === 0}
      testID={`event-${of}-${kind}`}
      style={styles.half}
      onPress={() => {
        setPressed({ end: of, kind });
        setOpen(true);
      }}
    />
  );

  // The calendar for the end begins at the start day, so an earlier day cannot be picked; for the
  // start, or while there is no start day, it begins at today in Singapore.
  return (
    <View style={{ gap: spacing('x5') }}>
      {ends.map((of) => (
        <View key={of} style={[styles.row, { gap: spacing('x4') }]}>
          {field(of, 'date')}
          {field(of, 'time')}
        </View>
      ))}
      <Text typography="caption/xs" color="text/active/secondary">
        {translate('create_event_end_time_note')}
        {isInThailand && ` ${translate('create_event_ahead_of_bangkok')}`}
      </Text>
      <TesselBottomModalWrapper
        isVisible={isOpen}
        onClosePress={close}
        title={openKind === 'time' ? translate('create_event_time_modal_title') : undefined}
      >
        {openKind === 'time' ? (
          <ScrollView style={styles.slots}>
            <RadioGroup
              value={time[`${end}Time`]}
              onValueChange={(slot: string) => {
                setTime(withSlot(time, end, slot));
                close();
              }}
            >
              {slots[end].map((slot) => (
                <RadioGroup.Radio key={slot} value={slot}>
                  <RadioGroup.Radio.Label>{slotLabel(slot)}</RadioGroup.Radio.Label>
                </RadioGroup.Radio>
              ))}
            </RadioGroup>
          </ScrollView>
        ) : (
          <View style={styles.calendar}>
            <Calendar
              standalone
              selectedDates={[]}
              yearsMode="decade"
              yearsNumber={20}
              minDate={(end === 'end' && dayOf(time.startDate)) || singaporeToday()}
              onDatesChange={([day]) => {
                // A change without a day leaves the time as it is and the sheet open.
                if (!day) return;
                setTime(withDay(time, end, formatDateToDDMMYYYY(day)));
                close();
              }}
            />
          </View>
        )}
      </TesselBottomModalWrapper>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  half: { flex: 1 },
  slots: { maxHeight: 400 },
  calendar: { alignItems: 'center' },
});
