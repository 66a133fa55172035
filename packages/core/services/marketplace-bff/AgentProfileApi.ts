import { injects } from '@core/injection';
import type { AgentProfileEntity } from '@core/local-database';
import { MarketplaceBffApi, marketplace } from './MarketplaceBffApi';

interface ProfileOptions {
  marketplace?: string;
  locale?: string;
}

/** Fields that lie on the device as the service sends them. */
type Fields = Partial<Omit<AgentProfileEntity, 'id'>>;

/** The public profile as the service sends it. */
export interface AgentProfileData extends Omit<Fields, 'carouselImage'> {
  agent: Fields & { id: number; licenseId?: string };
  agency?: { name?: string; agencyLogo?: string; licenseId?: string };
  ratings?: AgentProfileEntity['reviewsAndRatings'];
  carouselImage?: AgentProfileEntity['backgroundMedia'];
}

export interface UpdatedAgentProfile extends Fields {
  agentId: number;
  socialProfiles?: AgentProfileEntity['socialProfile'];
  languages?: Language[];
}

export interface Language {
  id: number;
  name: string;
}
export interface Specialization {
  id: number;
  description: string;
  code: string;
}
export interface Skill {
  id: number;
  name: string;
  code: string;
}

const queryOf = (options: ProfileOptions = {}) => ({
  searchParams: {
    marketplace: options.marketplace ?? marketplace,
    locale: options.locale ?? 'en',
  },
});

/** The public profile of the signed-in agent, and what there is to choose from. */
export class AgentProfileApi {
  constructor(private readonly api: MarketplaceBffApi) {}

  getAgentProfile(options?: ProfileOptions) {
    return this.api
      .get('bff/agent/agent-profile', { ...queryOf(options), keepsNulls: true })
      .json<{ data: AgentProfileData }>();
  }

  /** Takes the fields to change. */
  updateAgentProfile(fields: object) {
    return this.api
      .patch('bff/agent/agent-profile/update', { json: fields, keepsNulls: true })
      .json<{ data: { data: UpdatedAgentProfile } }>();
  }

  updatePhoto(photo: object) {
    return this.api.put('bff/agent/agent-profile/update-photo', { json: photo }).json();
  }

  getAllLanguages(options?: ProfileOptions) {
    return this.api.get('bff/agent/languages', queryOf(options)).json<{ data: Language[] }>();
  }

  getAllSpecializations(options?: ProfileOptions) {
    return this.api
      .get('bff/agent/specializations', queryOf(options))
      .json<{ data: Specialization[] }>();
  }

  updateSpecializations(specializationIds: (string | number)[]) {
    return this.api
      .put('bff/agent/agent-profile/specializations/update', { json: { specializationIds } })
      .json();
  }

  getAllSkills() {
    return this.api.get('bff/agent/skills').json<{ data: Skill[] }>();
  }

  updateSkills(skillIds: (string | number)[]) {
    return this.api.put('bff/agent/agent-profile/skills/update', { json: { skillIds } }).json();
  }
}
injects(AgentProfileApi, [MarketplaceBffApi], 'Singleton');
