import { HttpApi, HttpClient } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '../originOf';

const ContentValidatorOrigin = originOf('content-validator');

export class ContentValidatorApi extends HttpApi {}
injects(ContentValidatorApi, [ContentValidatorOrigin, HttpClient], 'Singleton');
