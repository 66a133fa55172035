import type { PaymentProblem } from './ApexaAgent';

interface Outcome<Result> {
  isDone: boolean;
  result?: Result;
  reason?: string;
  problem?: PaymentProblem;
}

type Operation<Result> = (
  onSuccess: (result: Result) => void,
  onFailure: (reason?: string, problem?: PaymentProblem) => void,
) => Promise<void>;

/** What came of an operation of the store; not done when it tells of nothing. */
export async function outcomeOf<Result = void>(operation: Operation<Result>) {
  let outcome: Outcome<Result> = { isDone: false };
  await operation(
    (result) => {
      outcome = { isDone: true, result };
    },
    (reason, problem) => {
      outcome = { isDone: false, reason, problem };
    },
  );
  return outcome;
}
