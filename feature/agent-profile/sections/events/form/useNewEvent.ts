import { EventFormats, EventTypes } from '@core/services/marketplace-bff';
import { useAtomValue } from 'jotai';
import { agentIdAtom } from '../../../state/rootAtoms';
import { buildPostUploadParams } from '../../posts/model/buildPostUploadParams';
import { PostTypes } from '../../posts/model/PostTypes';
import { eventFormAtom } from './eventFormAtoms';

/** The event as the service takes it; nothing while something is missing. */
export function useNewEvent() {
  const agentId = useAtomValue(agentIdAtom) ?? '';
  const form = useAtomValue(eventFormAtom);
  const { type, format, listing, thumbnail } = form;
  const { startDate, startTime, endDate, endTime } = form.time;
  const eventName = form.name.trim();

  // What was typed for the other type, or chosen for another format, does not count.
  const place =
    type === EventTypes.Online
      ? { eventLink: form.link.trim() }
      : { eventLocation: form.location.trim() };
  const shown = format === EventFormats.OpenHouse ? listing : undefined;

  if (format === '' || !eventName || !startDate || !startTime || !endDate || !endTime) return;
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
