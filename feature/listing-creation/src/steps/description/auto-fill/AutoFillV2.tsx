/*
 * Shows a card that opens the modal in which the agent has texts written to his wishes. Whether
 * the modal is open lives in autoFillV2ModalVisibleAtom, not in the card, so that other code can
 * read or change it too. The number of attempts and the disabling of the button come from
 * descriptionUIAtom.
 */
import { Button } from '@tessel/button';
import { Card } from '@tessel/card';
import { AiSparklesOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue } from 'jotai';
import { StyleSheet } from 'react-native';
import { AUTO_FILL_V2_ANALYTICS_ACTION } from '../../../fields/description/autoFill';
import { descriptionUIAtom } from '../../../fields/description/descriptionStep';
import { useStepTexts } from '../../fields/useStepTexts';
import { AutoFillV2Modal } from './AutoFillV2Modal';
import { autoFillV2AttemptDetailResultAtom, autoFillV2ModalVisibleAtom } from './autoFillAtoms';
import { useAutoFillTracker } from './useAutoFillTracker';

/** Leads to the texts that AI writes to the wishes of the agent. */
export function AutoFillV2() {
  const t = useStepTexts();
  const { spacing } = useTessel();
  const { attempts, totalAttempts, isAutoFillDisabled } = useAtomValue(descriptionUIAtom);
  const [isOpen, setOpen] = useAtom(autoFillV2ModalVisibleAtom);
  const track = useAutoFillTracker();
  // The value is not needed here. Reading it keeps the atom subscribed for as long as the card is
  // mounted, whether or not the modal is open.
  useAtomValue(autoFillV2AttemptDetailResultAtom);

  function open() {
    track(AUTO_FILL_V2_ANALYTICS_ACTION.clickAiDescriptionsTryItNow);
    setOpen(true);
  }

  // The modal is mounted only while open, so closing it unmounts it and runs its cleanup, and its
  // refs start anew at the next opening. The count of attempts appears on the card only when the
  // button is disabled; otherwise the modal tells it.
  return (
    <>
      <Card
        variant="secondary"
        accessible={false}
        style={{ gap: spacing('x3'), marginBottom: spacing('x6') }}
      >
        <Card.Title>{t('ai_generation_title')}</Card.Title>
        <Card.Text>{t('auto_fill_v2_description')}</Card.Text>
        <Button
          type="secondary"
          testID="test-auto-fill-v2-try-button"
          disabled={isAutoFillDisabled}
          onPress={open}
        >
          <Button.Icon>
            <AiSparklesOutline />
          </Button.Icon>
          <Button.Text>{t('auto_fill_v2_try')}</Button.Text>
        </Button>
        {isAutoFillDisabled && (
          <Text typography="caption/xs" style={styles.centred}>
            {t('attempts_this_month', { remaining: attempts, total: totalAttempts })}
          </Text>
        )}
      </Card>
      {isOpen && <AutoFillV2Modal />}
    </>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
