import { useLeave } from '@core/navigation';
import { EventFormats } from '@core/services/marketplace-bff';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CountedTextField } from '../../../kit/CountedTextField';
import { EditScreenWrapper } from '../../../kit/edit-screen/EditScreenWrapper';
import { useSaving } from '../../../kit/useSaving';
import { Screen } from '../../../Screen';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { useProfileNavigation } from '../../../useProfileNavigation';
import { useProfileTracker } from '../../../useProfileTracker';
import { createEventActionAtom } from '../data/eventAtoms';
import { EventFormatInput } from './EventFormatInput';
import { EventLocationInput } from './EventLocationInput';
import { EventThumbnailInput } from './EventThumbnailInput';
import { EventTimeInput } from './EventTimeInput';
import { EventTypeInput } from './EventTypeInput';
import {
  defaultEvent,
  eventDescriptionAtom,
  eventFormAtom,
  eventFormatAtom,
  eventListingAtom,
  eventNameAtom,
} from './eventFormAtoms';
import { PickerField } from './PickerField';
import { useNewEvent } from './useNewEvent';

function EventListingInput() {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const listing = useAtomValue(eventListingAtom);
  return (
    <PickerField
      title={translate('create_event_listing_title')}
      placeholder={translate('create_event_listing_placeholder')}
      value={listing?.name}
      testID="event-listing"
      onPress={() => navigation.navigate(Screen.SelectListing)}
    />
  );
}

/** What there is to say about an event, once its format is known. */
function EventInputs({ isOpenHouse }: { isOpenHouse: boolean }) {
  const translate = useAgentsTranslation();
  return (
    <>
      <CountedTextField
        textAtom={eventNameAtom}
        title={translate('create_event_name_title')}
        placeholder={translate('create_event_name_placeholder')}
        maxLength={50}
        testID="event-name-input"
      />
      <CountedTextField
        textAtom={eventDescriptionAtom}
        title={translate('create_event_description_title')}
        maxLength={1000}
        multiline
        style={styles.description}
        testID="event-description-input"
      />
      <EventLocationInput />
      {isOpenHouse && <EventListingInput />}
      <EventThumbnailInput />
      <EventTimeInput />
    </>
  );
}

function useCreate() {
  const translate = useAgentsTranslation();
  const leave = useLeave();
  const track = useProfileTracker();
  const finish = useSaving();
  const create = useSetAtom(createEventActionAtom);

  return async (event: NonNullable<ReturnType<typeof useNewEvent>>) => {
    const creating = create(event);
    const isCreated = await finish(creating, {
      success: translate('updated_successfully'),
      failure: translate('create_event_failure'),
    });
    const outcome = await creating;
    create(null);
    if (!isCreated || outcome?.status !== 'success') return;
    const created = outcome.data;
    track('update_event_success', {
      action_type: 'add',
      event_type: created.eventType,
      event_format: created.eventFormat,
      event_listing_id: created.listingId,
      event_name: created.eventName,
      start_date: created.startDate,
      start_time: created.startTime,
      end_date: created.endDate,
      end_time: created.endTime,
      event_location: created.eventLocation,
      event_description: created.description,
    });
    leave();
  };
}

/** The form of a new event. */
export function CreateEvent() {
  const translate = useAgentsTranslation();
  const { spacing } = useTessel();
  const format = useAtomValue(eventFormatAtom);
  const setForm = useSetAtom(eventFormAtom);
  const event = useNewEvent();
  const create = useCreate();
  useEffect(() => () => setForm(defaultEvent), [setForm]);

  return (
    <EditScreenWrapper
      header={{ title: translate('create_event') }}
      footer={[
        {
          title: translate('save'),
          testID: 'save-button',
          disabled: !event,
          onPress: () => event && create(event),
        },
      ]}
    >
      <View style={{ gap: spacing('x5') }}>
        <EventTypeInput />
        <EventFormatInput />
        {format !== '' && <EventInputs isOpenHouse={format === EventFormats.OpenHouse} />}
      </View>
    </EditScreenWrapper>
  );
}

const styles = StyleSheet.create({ description: { minHeight: 84 } });
