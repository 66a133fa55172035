import { Loading, type Result } from '@core/result';
import { type AgentEvent, EventFormats } from '@core/services/marketplace-bff';
import { requestAtoms } from '@core/usecase';
import type { PostUploadParams } from '@feature/agent-profile/media/buildPostUploadParams';
import { step2UploadMedia } from '@feature/agent-profile/media/step2UploadMedia';
import { atom } from 'jotai';
import { type Observable, of, startWith, switchMap } from 'rxjs';
import { applyMaskingToString } from '../../applyMaskingToString';
import type { StoredEvent } from '../../data/storedForms';
import { listingPagesAtoms } from '../../state/listingPagesAtoms';
import { agentProfileAtom } from '../../state/profileAtoms';
import {
  CreateAgentEventUseCase,
  DeleteAgentEventUseCase,
  UploadMediaUseCase,
} from './eventUseCases';

const formats: string[] = Object.values(EventFormats);

/** The agent's events, as visitors read them. */
export const agentEventsAtom = atom((get) =>
  get(agentProfileAtom)?.agentEvents?.map((event) => ({
    ...event,
    eventName: applyMaskingToString(event.eventName),
    description: applyMaskingToString(event.description),
    // One that nobody has heard of has no name of its own.
    eventFormat: formats.includes(event.eventFormat) ? event.eventFormat : EventFormats.Others,
  })),
);

export type ShownEvent = NonNullable<ReturnType<typeof agentEventsAtom.read>>[number];

export const [deleteEventActionAtom, deleteEventResultAtom] = requestAtoms(
  (invoke, event: { id: string | number }) => invoke(DeleteAgentEventUseCase, event),
);

export const [getAllActiveListingsActionAtom, getAllActiveListingsResultAtom] = listingPagesAtoms();

type NewEvent = Omit<AgentEvent, 'id'> & {
  /** A picture that is still on the phone. */
  upload?: PostUploadParams;
};

export const [createEventActionAtom, createEventResultAtom] = requestAtoms(
  (invoke, { upload, ...event }: NewEvent): Observable<Result<StoredEvent>> => {
    if (!upload) return invoke(CreateAgentEventUseCase, event);
    return step2UploadMedia(invoke, upload, UploadMediaUseCase).pipe(
      switchMap((uploaded) =>
        uploaded.type === 'error'
          ? of(uploaded.error)
          : invoke(CreateAgentEventUseCase, { ...event, eventImage: uploaded.mediaUrl }),
      ),
      startWith(Loading),
    );
  },
);
