import { requestAtoms } from '@core/usecase';
import { atom } from 'jotai';
import { agentProfileAtom } from '../../state/profileAtoms';
import { UpdateAgentProfileUseCase } from '../../state/UpdateAgentProfileUseCase';

export const editProfileDataUIAtom = atom((get) => {
  const { jobTitle, agencyName, agentLicenceId, agencyLicenceId } = get(agentProfileAtom) ?? {};
  return {
    jobTitle: jobTitle ?? '',
    agencyName: agencyName ?? '',
    agentLicenceId: agentLicenceId ?? '',
    agencyLicenceId: agencyLicenceId ?? '',
  };
});

export const [setJobTitleActionAtom, setJobTitleResultAtom] = requestAtoms(
  (invoke, jobTitle: string) => invoke(UpdateAgentProfileUseCase, { jobTitle }),
);
