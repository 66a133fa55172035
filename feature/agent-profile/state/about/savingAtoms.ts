import { requestAtoms } from '@core/usecase';
import { UpdateAgentProfileUseCase } from '../UpdateAgentProfileUseCase';

/** Saves what the editor has to send. */
export const [setAboutDetailsActionAtom, setAboutDetailsResultAtom] = requestAtoms(
  (invoke, payload: object) => invoke(UpdateAgentProfileUseCase, payload),
);
