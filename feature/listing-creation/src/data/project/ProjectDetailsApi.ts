import { type BuildProfileId, brandOf, buildProfileId, marketOf } from '@core/env';
import { HttpApi, HttpClient, type HttpOrigin } from '@core/http';
import { injects } from '@core/injection';
import { originOf } from '@core/services/originOf';

const ProjectDetailsApiOrigin = originOf('siteware');

const countries = { my: 'malaysia', sg: 'singapore', th: 'thailand' };

export class ProjectDetailsApi extends HttpApi {
  constructor(origin: HttpOrigin, client: HttpClient, profile: BuildProfileId) {
    const country = countries[marketOf(profile)];
    if (!country) throw new Error(`Unsupported country: ${profile}`);
    super(origin, client, undefined, { searchParams: { country, brand: brandOf(profile) } });
  }
}
injects(ProjectDetailsApi, [ProjectDetailsApiOrigin, HttpClient, buildProfileId], 'Singleton');
