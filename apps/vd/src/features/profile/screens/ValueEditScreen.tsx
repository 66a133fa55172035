import { FormScrollView } from '@platform/form-scroll-view';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { Input } from '@vd/kit/Input';
import { Text } from '@vd/kit/text/Text';
import { useProfileStyles } from '@vd/kit/textEntryStyles';
import { useConfirmedLeave } from '@vd/kit/useConfirmedLeave';
import { useSaveButton } from '@vd/kit/useSaveButton';
import { useState } from 'react';
import type { KeyboardTypeOptions } from 'react-native';

export interface ValueEditParams {
  headerTitle?: string;
  firstValue?: string;
  secondValue?: string;
  firstValueName: string;
  /** Without it there is one field. */
  secondValueName?: string;
  keyboardType?: KeyboardTypeOptions;
  onSavePressed: (first: string, second?: string) => void;
  goBackOnSave?: boolean;
}

/** Edits one value of the profile, or two that belong together. */
export function ValueEditScreen({ route: { params } }: { route: { params: ValueEditParams } }) {
  const { firstValue = '', secondValue = '', firstValueName, secondValueName } = params;
  const { keyboardType = 'default', onSavePressed, goBackOnSave = true } = params;
  const { valueEdit } = useProfileStyles();
  const { formatMessage } = useLocalize();
  const [first, setFirst] = useState(firstValue);
  const [second, setSecond] = useState(secondValue);
  const [isEdited, setIsEdited] = useState(false);

  const leave = useConfirmedLeave(first !== firstValue || second !== secondValue);
  useSaveButton('save-cta', isEdited, () => {
    onSavePressed(first, secondValueName ? second : undefined);
    if (goBackOnSave) leave();
  });

  const optional = formatMessage({ id: 'common.optional' });
  return (
    <FormScrollView style={valueEdit.container} contentContainerStyle={valueEdit.contentContainer}>
      <Input
        id="value-editor-input"
        label={firstValueName}
        value={first}
        keyboardType={keyboardType}
        onChangeText={(text) => {
          setFirst(text);
          if (text !== firstValue) setIsEdited(true);
        }}
      />
      <Text id="value-editor-message-count-title" type={Text.types.Caption}>
        {optional}
      </Text>
      {!!secondValueName && (
        <>
          <Input
            id="value-editor-second-input"
            label={secondValueName}
            value={second}
            onChangeText={(text) => {
              setSecond(text);
              if (text !== secondValue) setIsEdited(true);
            }}
          />
          <Text id="value-editor-second-value-count-title" type={Text.types.Caption}>
            {optional}
          </Text>
        </>
      )}
    </FormScrollView>
  );
}
