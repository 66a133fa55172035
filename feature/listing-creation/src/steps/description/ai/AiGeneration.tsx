/*
 * Shows a card whose button has the headline and description written, with the attempts left this
 * month below it. A press sends the brand of the open tab to the generations stream in
 * generationAtoms; what comes of it returns through generateDescriptionResultAtom, whose status
 * picks the button label and shows or hides the error text. The attempt count has a load of its
 * own, which ResultLoader wraps around the card and can start again.
 */
import { ResultLoader } from '@core/result-ui';
import { Button } from '@tessel/button';
import { Card } from '@tessel/card';
import { AiSparklesOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { StyleSheet } from 'react-native';
import { descriptionUIAtom } from '../../../fields/description/descriptionStep';
import { useStepTexts } from '../../fields/useStepTexts';
import {
  attemptDetailResultAtom,
  generateDescriptionActionAtom,
  generateDescriptionResultAtom,
  loadAttemptDetailActionAtom,
} from './generationAtoms';

/**
 * Translation keys by the status of the last run. A run that failed offers the same label as one
 * that succeeded, and the separate error text tells them apart.
 */
const labels = { loading: 'writing', success: 'rewrite', failure: 'rewrite' };

/** Has AI write both texts from the answers of the agent. */
export function AiGeneration() {
  const t = useStepTexts();
  const { spacing } = useTessel();
  const { attempts, totalAttempts, isAiGenerationVisible, isAutoFillDisabled } =
    useAtomValue(descriptionUIAtom);
  // Undefined before the first run, and again when a press finds no agent id; the button then
  // reads 'auto_fill'.
  const result = useAtomValue(generateDescriptionResultAtom);
  const generate = useSetAtom(generateDescriptionActionAtom);
  // Pushes into the same stream that started the first load; switchMap there drops a load still
  // running in favour of the new one.
  const retry = useSetAtom(loadAttemptDetailActionAtom);
  // Has to stay below the hooks, since React needs them called in the same order at each render.
  if (!isAiGenerationVisible) return null;

  return (
    <ResultLoader atom={attemptDetailResultAtom} onRetry={retry}>
      <Card
        variant="secondary"
        accessible={false}
        style={{ gap: spacing('x5'), marginBottom: spacing('x6') }}
      >
        <Card.Title>{t('ai_generation_title')}</Card.Title>
        <Card.Text>{t('ai_generation_description')}</Card.Text>
        <Button
          type="secondary"
          testID="test-ai-generation-auto-fill-button"
          disabled={isAutoFillDisabled}
          onPress={generate}
        >
          <Button.Icon>
            <AiSparklesOutline />
          </Button.Icon>
          <Button.Text>{t(result ? labels[result.status] : 'auto_fill')}</Button.Text>
        </Button>
        {result?.status === 'failure' && (
          <Text typography="caption/xs" color="text/error/primary" style={styles.centred}>
            {t('ai_generation_error')}
          </Text>
        )}
        <Text typography="caption/xs" style={styles.centred}>
          {t('attempts_this_month', { remaining: attempts, total: totalAttempts })}
        </Text>
      </Card>
    </ResultLoader>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
