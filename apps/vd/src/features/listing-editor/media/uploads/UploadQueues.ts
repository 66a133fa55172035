import { MediaClass } from '@vd/base/constants/mediaCodes';
import { observable } from 'mobx';
import { DataScreen } from '../../fields/DataScreen';
import { queues, type UploadQueue, type UploadQueueEntry } from './UploadQueueEntry';

/** What is on its way to the listing, by class of media. */
export abstract class UploadQueues extends DataScreen {
  photosForUpload: UploadQueue = new Map();
  floorplansForUpload: UploadQueue = new Map();
  videosForUpload: UploadQueue = new Map();
  virtualToursForUpload: UploadQueue = new Map();

  /** What is being uploaded of a class. */
  getMedia(mediaClass: MediaClass) {
    return this[queues[mediaClass] ?? 'photosForUpload'];
  }

  setMedia(mediaClass: MediaClass, files: UploadQueue) {
    const queue = queues[mediaClass];
    if (!queue) return;
    const entries = [...files].map(([id, file]) => [id, observable({ ...file })] as const);
    this[queue] = new Map([...this[queue], ...entries]);
  }

  removeMediaFromUploadQueue(entry: UploadQueueEntry | string | undefined, mediaClass: MediaClass) {
    const queue = queues[mediaClass];
    if (!queue || !entry) return;
    const entries = new Map(this[queue]);
    entries.delete(typeof entry === 'string' ? entry : entry.id);
    this[queue] = entries;
  }

  /** Forgets what was left behind and never got on its way. */
  dropIdleUploads() {
    for (const mediaClass of Object.values(MediaClass)) {
      for (const entry of this.getMedia(mediaClass).values()) {
        if (!entry.progress) this.removeMediaFromUploadQueue(entry, mediaClass);
      }
    }
  }

  protected clearUploadQueues() {
    this.photosForUpload = new Map();
    this.floorplansForUpload = new Map();
    this.videosForUpload = new Map();
    this.virtualToursForUpload = new Map();
  }
}
