/*
 * Carries the seller pitch between the atoms and the profile repository: how many pitches there
 * are, a text written by AI, and the saving of text or switch. Each request takes the repository
 * by injection and leaves state to sellerPitchAtoms. Generation has a class of its own because a
 * reply that arrives may still hold no pitch, which resultOf has to find out.
 */
import { injects } from '@core/injection';
import { failure, type Result, success } from '@core/result';
import type { GeneratedPitch } from '@core/services/ai-products';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { from, map, type Observable } from 'rxjs';
import { AgentProfileRepository } from '../../data/AgentProfileRepository';
import { profileUseCase } from '../../data/profileUseCase';
import { SELLER_PITCH_RACIST_ERROR } from './validation';

export const GetAgentSellerPitchCountUseCase = profileUseCase(
  (repository, agentId: number) => repository.getSellerPitchCount(agentId),
  { contextOf: (agentId) => ({ agentId }) },
);

/**
 * What a successful generation hands on; unlike in the reply, the output is certain to be there
 * and not blank.
 */
interface GeneratedText {
  remainingPitchCount: number;
  isLimitReached: boolean;
  pitchData: { output: string };
}

/**
 * Trims before judging, so a blank error counts as none: error ' ' with output ' Hi ' succeeds
 * with 'Hi', while output '  ' fails with the fallback message. An error wins even if a text came
 * with it.
 */
function resultOf(reply: GeneratedPitch): Result<GeneratedText> {
  const { remainingPitchCount, isLimitReached } = reply;
  const error = reply.error?.trim();
  const output = reply.pitchData?.output?.trim();
  // The || matters: a blank error is '' by now, which ?? would keep as the message.
  if (error || !output) return failure(new Error(error || 'Failed to generate seller pitch'));
  return success({ remainingPitchCount, isLimitReached, pitchData: { output } });
}

/** Has a pitch written. A reply without one is a failure, but no error to report. */
export class GetAgentSellerPitchGeneratedTextUseCase extends ObservableUseCase<
  [agentId: number],
  GeneratedText
> {
  constructor(private readonly repository: AgentProfileRepository) {
    super();
  }

  execute(agentId: number): Observable<Result<GeneratedText>> {
    // Only replies that arrive reach resultOf; an error in the call passes by map and stays an
    // error of the stream.
    return from(this.repository.getGeneratedPitchText(agentId)).pipe(map(resultOf));
  }

  onException(exception: unknown, report: ReportException, agentId: number) {
    report(exception, { agentId });
  }
}
// The list mirrors the constructor's parameters, so change both together.
injects(GetAgentSellerPitchGeneratedTextUseCase, [AgentProfileRepository]);

/**
 * Both fields are optional because the switch sends isEnabled alone, and a save adds it to the
 * text only when it differs from the profile.
 */
export interface SellerPitchRequest {
  sellerProfileText?: string;
  isEnabled?: boolean;
}

/** Saves the pitch, or whether it shows. No text is saved before its words are checked. */
export const UpdateAgentSellerPitchUseCase = profileUseCase(
  async (repository, data: SellerPitchRequest) => {
    // The trimmed text serves the check alone; data goes out as it was typed. A missing or blank
    // text skips the check, so switching or clearing the pitch does not wait for it.
    const text = data.sellerProfileText?.trim();
    if (text && (await repository.checkRacistWord('seller-pitch', text))) {
      // The message is the signal: validation.ts compares it to tell a refused word from other
      // failures.
      throw new Error(SELLER_PITCH_RACIST_ERROR);
    }
    await repository.updateAgentSellerPitch(data);
  },
  { isLoadingFirst: false, contextOf: (data) => ({ data }) },
);
