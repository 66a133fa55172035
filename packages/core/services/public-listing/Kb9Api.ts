/*
 * Ties an HTTP client to the public-listing origin, for AutocompleteApi to send through.
 */
import { HttpApi, HttpClient } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '../originOf';

const Kb9Origin = originOf('public-listing');

/** The public-listing service. */
export class Kb9Api extends HttpApi {}
injects(Kb9Api, [Kb9Origin, HttpClient], 'Singleton');
