/*
 * Holds the text while the agent types and hands it over as a mailto link on the press. The mail
 * app does the sending; nothing here waits for it or learns whether the mail went out.
 */
import { Config } from '@core/env';
import { useLeaveGuard } from '@core/questions';
import { encodeText, links } from '@platform/links';
import { TextField } from '@tessel/text-field';
import { useState } from 'react';
import { EditScreenWrapper } from '../../kit/edit-screen/EditScreenWrapper';
import { useToast } from '../../kit/toast/useToast';
import { useAgentsTranslation } from '../../useAgentsTranslation';

/** Takes what the agent has to say about the profile into a mail to the customer support. */
export function AddFeedback() {
  const translate = useAgentsTranslation();
  const { showError } = useToast();
  const [text, setText] = useState('');
  // Blank text counts as nothing written: three spaces give false here, and also keep the button
  // disabled.
  const leave = useLeaveGuard(text.trim() !== '');

  const write = async () => {
    // In a mailto link "&" parts the fields, so subject and text are both encoded. A raw "fast &
    // clear" would end the body after "fast ".
    const subject = encodeText(translate('feedback_subject'));
    const mail = `mailto:${Config.SUPPORT_EMAIL}?subject=${subject}&body=${encodeText(text)}`;
    // The screen is left only once the link has opened. Otherwise the text stays in the field, and
    // the toast shows the address to write to.
    if (await links.open(mail)) leave();
    else showError({ title: translate('feedback_no_mail'), message: Config.SUPPORT_EMAIL });
  };

  return (
    <EditScreenWrapper
      header={{ title: translate('feedback_tell_more') }}
      footer={[
        {
          title: translate('feedback_write_mail'),
          disabled: text.trim() === '',
          onPress: write,
        },
      ]}
    >
      <TextField>
        <TextField.TitleLayout>
          <TextField.TitleLayout.Title>{translate('feedback_prompt')}</TextField.TitleLayout.Title>
        </TextField.TitleLayout>
        <TextField.InputLayout>
          <TextField.InputLayout.Input
            multiline
            numberOfLines={4}
            value={text}
            onChangeText={setText}
            testID="feedback-input"
          />
        </TextField.InputLayout>
      </TextField>
    </EditScreenWrapper>
  );
}
