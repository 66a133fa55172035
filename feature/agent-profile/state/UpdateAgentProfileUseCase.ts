import { profileUseCase } from '../data/profileUseCase';

interface ProfileChanges {
  languageIds?: number[];
  socialProfiles?: object;
  [field: string]: unknown;
}

/** Saves changed fields of the profile. The service takes the languages in a request of their own. */
export const UpdateAgentProfileUseCase = profileUseCase(
  async (repository, { languageIds, socialProfiles, ...fields }: ProfileChanges) => {
    const requests: object[] = [];
    if (socialProfiles) requests.push({ ...fields, socialProfiles });
    else if (Object.keys(fields).length > 0) requests.push(fields);
    if (languageIds) requests.push({ languageIds });

    const replies = await Promise.all(
      requests.map((request) => repository.updateAgentProfile(request)),
    );
    if (replies.length === 0) return undefined;
    return { isSuccess: true, data: { data: replies.at(-1) } };
  },
  { isLoadingFirst: false, contextOf: (changes) => ({ data: changes }) },
);
