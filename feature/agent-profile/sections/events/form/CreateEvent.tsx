/*
 * Renders the form for a new event and sends the finished event. The inputs write to field atoms
 * that share one form object, and useNewEvent turns that object into a request, or into undefined
 * while something required is missing. The save button stays disabled until there is such a
 * request; a press hands it to the function from useCreate, which runs the create action through
 * the save helper, with tracking and leaving as the follow-up. The form object outlives the
 * screen, so the screen puts the default back when it unmounts.
 */
import { useLeave } from '@core/navigation';
import { EventFormats, EventTypes } from '@core/services/marketplace-bff';
import type { StoredEvent } from '@feature/agent-profile/data/storedForms';
import { buildPostUploadParams } from '@feature/agent-profile/media/buildPostUploadParams';
import { PostTypes } from '@feature/agent-profile/media/PostTypes';
import { RadioGroup, SingleChips } from '@tessel/selection';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckedTextField } from '../../../kit/CheckedTextField';
import { CountedTextField } from '../../../kit/CountedTextField';
import { EditScreenWrapper } from '../../../kit/edit-screen/EditScreenWrapper';
import { type Save, useSaving } from '../../../kit/useSaving';
import { isValidEventLink } from '../../../links';
import { Screen } from '../../../Screen';
import { agentIdAtom } from '../../../state/rootAtoms';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { useProfileNavigation } from '../../../useProfileNavigation';
import { useProfileTracker } from '../../../useProfileTracker';
import { createEventActionAtom } from '../eventAtoms';
import { EventThumbnailInput } from './EventThumbnailInput';
import { EventTimeInput } from './EventTimeInput';
import {
  defaultEvent,
  eventDescriptionAtom,
  eventFormAtom,
  eventFormatAtom,
  eventLinkAtom,
  eventListingAtom,
  eventLocationAtom,
  eventNameAtom,
  eventTypeAtom,
} from './eventFormAtoms';
import { PickerField } from './PickerField';

/**
 * Nothing comes back through navigation: the listing screen writes the choice to the same
 * eventListingAtom that is read here, and this field then renders again with the new name.
 */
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

/**
 * Gives back a function that passes three things to save: the request itself, what to do with the
 * created event, and the two messages.
 */
function useCreate(save: Save) {
  const translate = useAgentsTranslation();
  const leave = useLeave();
  const track = useProfileTracker();
  const create = useSetAtom(createEventActionAtom);

  // The tracked values come from the stored event that the request returned, not from the form, so
  // they show what was really saved.
  const onCreated = (created: StoredEvent) => {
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
  // useNewEvent gives undefined while the form is incomplete. NonNullable rules that out here, so
  // the caller has to check the event before it can pass it on.
  return (event: NonNullable<ReturnType<typeof useNewEvent>>) =>
    save(
      async () => {
        // The outcome is kept in a variable because save needs the result of this call, not that
        // of the call with null after it. If the first call rejects, the second is skipped and the
        // rejection goes on to save.
        const outcome = await create(event);
        create(null);
        return outcome;
      },
      onCreated,
      {
        success: translate('updated_successfully'),
        failure: translate('create_event_failure'),
      },
    );
}

/** The form of a new event. */
export function CreateEvent() {
  const translate = useAgentsTranslation();
  const { spacing } = useTessel();
  // While this is the empty string, only the type and the format can be chosen. The first chosen
  // format brings up the other inputs, and an open house also gets the listing field.
  const format = useAtomValue(eventFormatAtom);
  const setForm = useSetAtom(eventFormAtom);
  const event = useNewEvent();
  // Compared by identity, not by content. Each write to a field atom makes a new form object, so a
  // name that was typed and then deleted again still counts as a change.
  const send = useSaving('events', useAtomValue(eventFormAtom) !== defaultEvent);
  const create = useCreate(send);
  // Only the cleanup does something: it runs on unmount and restores the default. Without it the
  // next new event would open with the old values still in the atoms. The screen must stay mounted
  // while a listing is being chosen, or the draft is lost.
  useEffect(() => () => setForm(defaultEvent), [setForm]);

  return (
    <EditScreenWrapper
      header={{ title: translate('create_event') }}
      isLocked={send.isInSight}
      footer={[
        {
          title: translate('save'),
          testID: 'save-button',
          disabled: !event,
          // The check also narrows the type, as create does not accept undefined.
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

/**
 * The enum value of a format serves as chip value, as test id and as the end of its translation
 * key, so a new format also needs a text under event_format_ plus its value. Changing the format
 * leaves a chosen listing in the form; useNewEvent decides whether its id counts.
 */
function EventFormatInput() {
  const translate = useAgentsTranslation();
  const [format, setFormat] = useAtom(eventFormatAtom);
  return (
    <View style={{ gap: useTessel().spacing('x3') }}>
      <Text typography="label/s">{translate('create_event_format_title')}</Text>
      <SingleChips value={format} onSelectionChange={({ value }) => setFormat(value)}>
        <View style={eventFormatInputStyles.chips}>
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

const eventFormatInputStyles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});

/** Whether people meet at a place or online. */
function EventTypeInput() {
  // Writing the type also replaces the field for the place or link, since EventLocationInput uses
  // the type as its key. The two choices are written out, which fixes their order and keeps a
  // further enum member from showing up by itself.
  const translate = useAgentsTranslation();
  const [type, setType] = useAtom(eventTypeAtom);
  return (
    <View style={{ gap: useTessel().spacing('x3') }}>
      <Text typography="label/s">{translate('create_event_type_title')}</Text>
      <RadioGroup value={type} onValueChange={setType} labelFirst={false}>
        <View style={eventTypeInputStyles.row}>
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

const eventTypeInputStyles = StyleSheet.create({ row: { flexDirection: 'row', marginLeft: -16 } });

/**
 * One field for both a place and a link. Within one mounted instance isOnline does not change,
 * because the parent remounts the field for another type; the text and the error therefore start
 * afresh each time.
 */
function LocationField({ isOnline }: { isOnline: boolean }) {
  const translate = useAgentsTranslation();
  const setLocation = useSetAtom(eventLocationAtom);
  const setLink = useSetAtom(eventLinkAtom);
  // The typed text is kept apart from the atoms because a link atom holds only valid links.
  // Someone halfway through typing a link must still see the text, although the form has an empty
  // link at that moment.
  const [text, setText] = useState('');
  const [hasError, setError] = useState(false);
  const kind = isOnline ? 'link' : 'location';

  // A text that was typed before, and no longer shows, is not to be published.
  useEffect(() => (isOnline ? setLink('') : setLocation('')), [isOnline, setLink, setLocation]);

  // A place is stored as typed and never shows an error. A link is checked at each change, and an
  // invalid one overwrites an earlier valid one with the empty string; useNewEvent then returns
  // nothing, which disables saving. No error shows before the first change.
  const change = (typed: string) => {
    setText(typed);
    if (!isOnline) return setLocation(typed);
    const isValid = isValidEventLink(typed);
    setError(!isValid);
    setLink(isValid ? typed : '');
  };

  return (
    <CheckedTextField
      isLink={isOnline}
      title={translate(`create_event_${kind}_title`)}
      error={hasError && translate('create_event_link_error')}
      value={text}
      onChangeText={change}
      placeholder={translate(`create_event_${kind}_placeholder`)}
      testID="event-location-input"
    />
  );
}

/** The place or the link, by the type of the event. Each type begins with an empty field. */
function EventLocationInput() {
  // The key makes React build a new field when the type changes. Without it the typed place would
  // stay visible in the link field, although the effect had just emptied the link in the form.
  const type = useAtomValue(eventTypeAtom);
  return <LocationField key={type} isOnline={type === EventTypes.Online} />;
}

/** The event as the service takes it; nothing while something is missing. */
function useNewEvent() {
  const agentId = useAtomValue(agentIdAtom) ?? '';
  const form = useAtomValue(eventFormAtom);
  const { type, format, listing, thumbnail } = form;
  // A cleared time can be undefined or an empty string, depending on which earlier choice cleared
  // it. The check below treats both as missing.
  const { startDate, startTime, endDate, endTime } = form.time;
  // Trimmed before the check, so a name of spaces alone counts as missing.
  const eventName = form.name.trim();

  // What was typed for the other type, or chosen for another format, does not count.
  const place =
    type === EventTypes.Online
      ? { eventLink: form.link.trim() }
      : { eventLocation: form.location.trim() };
  // A listing chosen for an open house stays in the form when another format is picked. It then
  // gives no listingId, though its cover is still sent as eventImage, just as the thumbnail input
  // still shows it.
  const shown = format === EventFormats.OpenHouse ? listing : undefined;

  // The description, the thumbnail and the agent id are not required. These early returns also
  // narrow the types, so the result below has a real format and no undefined dates or times.
  if (format === '' || !eventName || !startDate || !startTime || !endDate || !endTime) return;
  // The object has exactly one entry, the link or the place, so this one test covers both types.
  // An invalid link was already stored as an empty string and is stopped here too.
  if (Object.values(place).includes('')) return;
  if (format === EventFormats.OpenHouse && !shown) return;

  return {
    eventName,
    description: form.description.trim(),
    eventType: type,
    eventFormat: format,
    ...place,
    listingId: shown?.id,
    // The form shows it for every format.
    eventImage: listing?.media?.cover?.V550,
    startDate,
    startTime,
    endDate,
    endTime,
    // What was cropped is a JPEG, whatever it was before.
    upload:
      thumbnail &&
      buildPostUploadParams(
        PostTypes.Photo,
        { uri: thumbnail.mediaUrl, fileName: 'event.jpg', mimeType: 'image/jpeg' },
        null,
        agentId,
        eventName,
      ),
  };
}
