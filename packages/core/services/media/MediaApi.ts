/*
 * Ties an HTTP client to the media origin, for V0OriginalResource to send through.
 */
import { HttpApi, HttpClient } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '../originOf';

const MediaOrigin = originOf('media');

export class MediaApi extends HttpApi {}
injects(MediaApi, [MediaOrigin, HttpClient], 'Singleton');
