/*
 * Holds the draft of a new event in one atom and gives each field its own readable and writable
 * atom on top of it. Inputs can so work on a single field, while the screen reads or resets the
 * whole draft at once.
 */
import { type AgentEvent, EventTypes, type ListingCard } from '@core/services/marketplace-bff';
import { agentAtom } from '@core/usecase';
import { atom } from 'jotai';
import type { EventTime } from '../time/slots';

interface EventForm {
  type: AgentEvent['eventType'];
  format: AgentEvent['eventFormat'] | '';
  name: string;
  description: string;
  location: string;
  /** Empty while the typed link is none. */
  link: string;
  listing?: ListingCard;
  /** A cropped picture on the phone. */
  thumbnail?: { mediaUrl: string; mimeType?: string };
  time: EventTime;
}

/**
 * The form screen compares the draft with this very object to detect changes, so a reset has to
 * set this object and not a copy.
 */
export const defaultEvent: EventForm = {
  type: EventTypes.Offline,
  format: '',
  name: '',
  description: '',
  location: '',
  link: '',
  time: {},
};

export const eventFormAtom = agentAtom(defaultEvent);

/**
 * A write copies the current form and replaces one field, so the other fields survive and the form
 * object is a new one each time.
 */
const fieldAtom = <Field extends keyof EventForm>(field: Field) =>
  atom(
    (get) => get(eventFormAtom)[field],
    (get, set, value: EventForm[Field]) =>
      set(eventFormAtom, { ...get(eventFormAtom), [field]: value }),
  );

export const eventTypeAtom = fieldAtom('type');
export const eventFormatAtom = fieldAtom('format');
export const eventNameAtom = fieldAtom('name');
export const eventDescriptionAtom = fieldAtom('description');
export const eventLocationAtom = fieldAtom('location');
export const eventLinkAtom = fieldAtom('link');
export const eventListingAtom = fieldAtom('listing');
export const eventThumbnailAtom = fieldAtom('thumbnail');
export const eventTimeAtom = fieldAtom('time');
