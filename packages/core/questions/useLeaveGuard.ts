import { AgentScope } from '@core/lifecycle';
import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useLabels } from '@tessel/labels';
import { useRef, useState } from 'react';
import type { Question } from './QuestionDialog';
import { useQuestion } from './useQuestion';

/**
 * Asks before a form with unsaved input is left, whatever leads away from it: going back, a tab, a
 * notification. A logout asks nobody.
 */
export function useLeaveGuard(isUnsaved: boolean, question?: Partial<Question>) {
  const navigation = useNavigation();
  const ask = useQuestion();
  const { leaveQuestion, changesLost, leave } = useLabels();
  const [isSameAgent] = useState(() => AgentScope.watch());
  const isAsking = useRef(false);

  usePreventRemove(isUnsaved, async ({ data: { action } }) => {
    if (isAsking.current) return;
    isAsking.current = true;
    const isWanted =
      isSameAgent() &&
      (await ask({ title: leaveQuestion, text: changesLost, answer: leave, ...question }));
    isAsking.current = false;
    if (isWanted || !isSameAgent()) navigation.dispatch(action);
  });
}
