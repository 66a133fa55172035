import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { descriptionUIAtom } from '../../../draft/description/descriptionStep';
import { TesselCompactModal } from '../../../kit';
import { useStepTexts } from '../../../kit/fields/useStepTexts';
import { TextInputField } from './TextInputField';
import { Tooltips } from './Tooltips';
import { textFields } from './textFields';
import { type TextInputProps, useTextNote } from './useTextNote';

const wordsOf = (text: string) => text.split(/\s+/).filter(Boolean).length;

export function DescriptionInput({ isPrimary = true, isRequired }: TextInputProps) {
  const t = useStepTexts();
  const { primary, secondary } = textFields.description;
  const options = isPrimary ? primary : secondary;
  const { descriptionMinWordCount: minimum } = useAtomValue(descriptionUIAtom);
  const [isTipVisible, setTipVisible] = useState(false);
  const [isRuleVisible, setRuleVisible] = useState(false);
  return (
    <>
      <TextInputField
        options={options}
        note={useTextNote({ isPrimary, isRequired })}
        minHeight={160}
        titleButton={
          <Tooltips
            isHeadline={false}
            isVisible={isTipVisible}
            toggle={setTipVisible}
            testID={`${options.testID}-tooltip`}
          />
        }
        renderHelp={(text) => (
          <Button
            type="link"
            small
            onPress={() => setRuleVisible(true)}
            testID={`${options.testID}-word-count`}
            style={styles.count}
          >
            <Button.Text typography="caption/xs">
              {t('word_count', { count: wordsOf(text), minimum })}
            </Button.Text>
          </Button>
        )}
      />
      <DescriptionWordCountModal isVisible={isRuleVisible} toggle={setRuleVisible} />
    </>
  );
}

const styles = StyleSheet.create({ count: { paddingHorizontal: 0 } });

interface DescriptionWordCountModalProps {
  isVisible: boolean;
  toggle: (isVisible: boolean) => void;
}

/** Says how long a description has to be, and why. */
function DescriptionWordCountModal({ isVisible, toggle }: DescriptionWordCountModalProps) {
  const t = useStepTexts();
  const { spacing } = useTessel();
  const { descriptionMinWordCount: count } = useAtomValue(descriptionUIAtom);
  return (
    <TesselCompactModal
      isVisible={isVisible}
      headline={t('description_word_count_modal_title', { count })}
      onClose={() => toggle(false)}
    >
      <TesselCompactModal.Body style={{ gap: spacing('x3') }}>
        <Text typography="body/s">{t('description_word_count_modal_description')}</Text>
        <Text typography="label/m">{t('requirement')}</Text>
        <Text typography="body/s">{t('word_count_requirement', { count })}</Text>
      </TesselCompactModal.Body>
    </TesselCompactModal>
  );
}
