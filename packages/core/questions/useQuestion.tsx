import { AgentScope } from '@core/lifecycle';
import { useGateway } from '@core/sheets/gatewayContext';
import { SHEETS } from '@core/sheets/SheetHost';
import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { type Question, QuestionDialog } from './QuestionDialog';

/**
 * Asks the agent something and resolves with whether they want it. The question belongs to the screen
 * that asks: it is gone while another one is open. When its screen or its agent goes, the answer is no.
 * A new one takes the place of the last, which may wait on a screen that is no longer open.
 * `isForAll`: one that holds up what the agent does on another screen is to be seen there.
 */
export function useQuestion({ isForAll = false } = {}) {
  const gateway = useGateway();
  const navigation = useContext(NavigationContext);
  const open = useRef(new Set<() => void>());
  useEffect(() => {
    const questions = open.current;
    return () => {
      for (const refuse of questions) refuse();
    };
  }, []);

  return useCallback(
    (question: Question) =>
      new Promise<boolean>((resolve) => {
        Keyboard.dismiss(); // it would cover the buttons
        for (const refuse of open.current) refuse();
        const owner = isForAll && !navigation?.isFocused() ? undefined : navigation;
        const id = gateway.register(SHEETS);
        const answer = (isWanted: boolean) => {
          gateway.unregister(SHEETS, id);
          open.current.delete(refuse);
          forget();
          resolve(isWanted);
        };
        const refuse = () => answer(false);
        open.current.add(refuse);
        const forget = AgentScope.add(refuse);
        question.until?.()?.then(answer);
        gateway.addChild(
          SHEETS,
          id,
          <NavigationContext value={owner}>
            <QuestionDialog {...question} onAnswer={answer} />
          </NavigationContext>,
        );
      }),
    [gateway, navigation, isForAll],
  );
}
