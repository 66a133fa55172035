/*
 * Uploads, changes, orders, rotates and deletes media through MediaApi. The upload methods differ
 * in the fields that they prepare and all end in the private upload, which turns the fields into a
 * form and posts it. The other methods send JSON or nothing, and name the editor in a header.
 */
import { pathOf } from '@core/http';
import { injects } from '@core/injection';
import { type FormFields, formOf } from '../form';
import { MediaTypes, StatusCodes } from './codes';
import { MediaApi } from './MediaApi';

/** The answer to an upload. */
export interface UploadedMedia {
  /** The id of the new medium. */
  media: number;
  sortOrder?: number;
  statusCode?: string;
  mimeType?: string;
  cdn?: Partial<Record<'original' | 'modified' | 'converted' | 'thumbnail', string>>;
}

export interface ProfilePicture {
  agentId: number;
  agentName?: string;
  /** `originalUri` is the picture before it was cropped or framed. */
  file: { uri: string; originalUri?: string; type?: string; name?: string };
}

const source = 'Deskora';

/**
 * Without an editor the key is still there, with the value undefined.
 */
const editedBy = (editor?: string) => ({ 'x-logger-edited-by': editor });

/** Photos, videos and documents of listings and agents. */
export class V0OriginalResource {
  constructor(private readonly api: MediaApi) {}

  uploadEmbeddedMedia(fields: FormFields) {
    return this.upload(fields);
  }

  /**
   * A source given by the caller is dropped, and the constant takes its place as the last field of
   * the form.
   */
  uploadAgentMedia({ source: _, ...fields }: FormFields) {
    return this.upload({ ...fields, source });
  }

  postNewAgentProfilePicture({ agentId, agentName, file }: ProfilePicture) {
    // These fallbacks use ||, so an empty string falls through as well as a missing value.
    const part = (uri: string) => ({
      uri,
      type: file.type || 'image/jpeg',
      name: agentName || file.name || 'photo.jpg',
    });
    // With an originalUri, mediaFile is the untouched picture and modifiedFile the edited one.
    // Without it, mediaFile is the given picture and modifiedFile is undefined, which keeps that
    // field out of the form.
    const fields = {
      ownerId: agentId,
      mediaType: MediaTypes.Image,
      mediaClass: 'APHO',
      source,
      userId: agentId,
      agentId,
      caption: agentName,
      sortOrder: 1,
      statusCode: StatusCodes.Act,
      mediaFile: part(file.originalUri || file.uri),
      modifiedFile: file.originalUri ? part(file.uri) : undefined,
    };
    return this.upload(fields);
  }

  updateMedia(mediaId: string | number, body: object, editor?: string) {
    const options = { json: body, headers: editedBy(editor) };
    return this.api.put(pathOf`v0/original/${mediaId}`, options).json();
  }

  /** One after the other, since each order builds on the one before. */
  async reorderMedia(items: { id: string | number; sortOrder: number }[], editor?: string) {
    const result: unknown[] = [];
    // The first update that fails rejects the whole call: later items are not sent, while earlier
    // ones keep their new order.
    for (const { id, sortOrder } of items) {
      result.push(await this.updateMedia(id, { id, sortOrder }, editor));
    }
    return { result };
  }

  /**
   * The actor goes out twice, in the body and as the editor in the header.
   */
  setMediaAsCover(mediaId: string | number, actorId?: string) {
    const json = { sortOrder: 1, actorId, isCover: true };
    const headers = { 'php-fake-put': '1', ...editedBy(actorId) };
    return this.api.put(pathOf`v0/original/${mediaId}`, { json, headers }).json();
  }

  deleteMedia(mediaId: string | number, editor?: string) {
    return this.api.delete(pathOf`v0/original/${mediaId}`, { headers: editedBy(editor) }).json();
  }

  /**
   * All rotations travel in one request, unlike the updates of reorderMedia.
   */
  rotateMedia(data: { mediaId: string | number; angle: number }[], editor?: string) {
    return this.api.post('v1/media/rotate', { json: { data }, headers: editedBy(editor) }).json();
  }

  private async upload(fields: FormFields) {
    // The form is complete before the request starts, so a failure in building it means that
    // nothing is sent.
    const body = await formOf(fields);
    return this.api.post('v0/original', { body }).json<UploadedMedia>();
  }
}
injects(V0OriginalResource, [MediaApi], 'Singleton');
