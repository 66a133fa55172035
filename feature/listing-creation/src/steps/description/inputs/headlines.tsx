import { Text } from '@tessel/text';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { activeBrandTabAtom } from '../../../draft/description/brandTabs';
import { descriptionUIAtom } from '../../../draft/description/descriptionStep';
import { TextInputField } from './TextInputField';
import { Tooltips } from './Tooltips';
import { textFields } from './textFields';
import { type TextInputProps, useTextNote } from './useTextNote';

export const PrimaryHeadline = () =>
  useAtomValue(activeBrandTabAtom).isCounterpartActive ? null : <HeadlineInput />;

export function SecondaryHeadline() {
  const { isCounterpartActive } = useAtomValue(activeBrandTabAtom);
  const { isSecondaryHeadlineVisible } = useAtomValue(descriptionUIAtom);
  if (!isSecondaryHeadlineVisible && !isCounterpartActive) return null;
  return <HeadlineInput isPrimary={false} isRequired={isCounterpartActive} />;
}

const MAX_LENGTH = 70;

function HeadlineInput({ isPrimary = true, isRequired }: TextInputProps) {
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
