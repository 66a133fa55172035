import { useLeaveGuard } from '@core/questions';
import { FormScrollView } from '@platform/form-scroll-view';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { Input } from '@vd/kit/Input';
import { Text } from '@vd/kit/text/Text';
import { useProfileStyles } from '@vd/kit/textEntryStyles';
import { useSaveButton } from '@vd/kit/useSaveButton';
import { useState } from 'react';

export interface MediaCaptionParams {
  message: string;
  textLimit: number;
  onOkPress: (text: string) => void;
}

/** Where the agent writes what a photo shows. */
export function MediaCaptionScreen({ route }: { route: { params: MediaCaptionParams } }) {
  const { message, textLimit, onOkPress } = route.params;
  const { valueEdit } = useProfileStyles();
  const { formatMessage } = useLocalize();
  const [text, setText] = useState(message);
  const leaveNow = useLeaveGuard(text !== message);

  useSaveButton(
    'media-caption-ok',
    true,
    () => {
      onOkPress(text.trim());
      leaveNow();
    },
    formatMessage({ id: 'common.ok' }),
  );
  return (
    <FormScrollView style={valueEdit.container} contentContainerStyle={valueEdit.contentContainer}>
      <Text type={Text.types.Caption} style={valueEdit.counter}>
        {`${text.length}/${textLimit}`}
      </Text>
      <Input
        id="media-caption-input"
        accessibilityLabel={formatMessage({ id: 'edit_listings.add_photo_caption' })}
        value={text}
        multiline
        autoFocus
        maxLength={textLimit}
        style={valueEdit.summary}
        onChangeText={setText}
      />
    </FormScrollView>
  );
}
