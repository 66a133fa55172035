/*
 * Ties an HTTP client to the media-moderation origin; MediaModeratingResource sends its two
 * uploads through it.
 */
import { HttpApi, HttpClient } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '../originOf';

const DatascienceOsmiOrigin = originOf('media-moderation');

export class DatascienceOsmiApi extends HttpApi {}
injects(DatascienceOsmiApi, [DatascienceOsmiOrigin, HttpClient], 'Singleton');
