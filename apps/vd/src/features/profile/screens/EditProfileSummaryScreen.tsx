import { FormScrollView } from '@platform/form-scroll-view';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { Input } from '@vd/kit/Input';
import { Text } from '@vd/kit/text/Text';
import { useProfileStyles } from '@vd/kit/textEntryStyles';
import { useConfirmedLeave } from '@vd/kit/useConfirmedLeave';
import { useSaveButton } from '@vd/kit/useSaveButton';
import { useState } from 'react';

const MAX_LENGTH = 1000;

export interface EditProfileSummaryParams {
  description?: string;
  onSavePressAtProfileSummary: (text: string) => void;
}

/** What the agent says of himself or herself. */
export function EditProfileSummaryScreen({
  route: { params },
}: {
  route: { params: EditProfileSummaryParams };
}) {
  const { description = '', onSavePressAtProfileSummary } = params;
  const { valueEdit } = useProfileStyles();
  const { formatMessage } = useLocalize();
  const [text, setText] = useState(description);
  const leave = useConfirmedLeave(text !== description);
  useSaveButton('profile-summary-save-cta', !!text, () => {
    onSavePressAtProfileSummary(text.trim());
    leave();
  });

  return (
    <FormScrollView style={valueEdit.container} contentContainerStyle={valueEdit.contentContainer}>
      <Text id="profile-summary-limit-title" type={Text.types.Caption} style={valueEdit.counter}>
        {`${text.length}/${MAX_LENGTH}`}
      </Text>
      <Input
        id="profile-summary-input"
        value={text}
        multiline
        autoFocus
        maxLength={MAX_LENGTH}
        placeholder={formatMessage({ id: 'editprofile.write_your_profile_summary' })}
        accessibilityLabel={formatMessage({ id: 'editprofile.summary' })}
        style={valueEdit.summary}
        onChangeText={setText}
      />
    </FormScrollView>
  );
}
