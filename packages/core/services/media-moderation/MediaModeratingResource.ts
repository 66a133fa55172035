import { injects } from '@core/injection';
import { DatascienceOsmiApi } from './DatascienceOsmiApi';

interface Verdict {
  /** "suspend" for a medium that breaks the guidelines. */
  decision?: string;
  detections?: unknown[];
}

export interface ModerationResponse extends Verdict {
  /** Some answers hold the verdict in here. */
  data?: Verdict;
}

/** Checks whether photos and documents keep to the guidelines. Each form holds one "file". */
export class MediaModeratingResource {
  constructor(private readonly api: DatascienceOsmiApi) {}

  moderateImageFile(form: FormData) {
    return this.api.post('agent-background/file', { body: form }).json<ModerationResponse>();
  }

  moderateDocument(form: FormData) {
    return this.api.post('process-pdf/file', { body: form }).json<ModerationResponse>();
  }
}
injects(MediaModeratingResource, [DatascienceOsmiApi], 'Singleton');
