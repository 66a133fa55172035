import { Button } from '@tessel/button';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { descriptionUIAtom } from '../../../fields/description/descriptionStep';
import { useStepTexts } from '../../fields/useStepTexts';
import { DescriptionWordCountModal } from './DescriptionWordCountModal';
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
