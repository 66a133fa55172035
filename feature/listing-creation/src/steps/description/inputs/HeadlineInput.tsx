import { Text } from '@tessel/text';
import { useState } from 'react';
import { TextInputField } from './TextInputField';
import { Tooltips } from './Tooltips';
import { textFields } from './textFields';
import { type TextInputProps, useTextNote } from './useTextNote';

const MAX_LENGTH = 70;

export function HeadlineInput({ isPrimary = true, isRequired }: TextInputProps) {
  const { primary, secondary } = textFields.headline;
  const options = isPrimary ? primary : secondary;
  const [isTipVisible, setTipVisible] = useState(false);
  return (
    <TextInputField
      options={options}
      note={useTextNote({ isPrimary, isRequired })}
      titleButton={
        <Tooltips
          isVisible={isTipVisible}
          toggle={setTipVisible}
          testID={`${options.testID}-tooltip`}
        />
      }
      renderHelp={({ length }) => <Text typography="caption/xs">{`${length}/${MAX_LENGTH}`}</Text>}
    />
  );
}
