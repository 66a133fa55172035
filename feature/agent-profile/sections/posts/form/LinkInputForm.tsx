import { TextField } from '@tessel/text-field';
import { useState } from 'react';
import { isValidHttpUrl } from '../../../links/isValidHttpUrl';
import { useAgentsTranslation } from '../../../useAgentsTranslation';

/** The address of the page that a post leads to. */
export function LinkInputForm({ onLinkChange }: { onLinkChange: (link: string) => void }) {
  const translate = useAgentsTranslation();
  const [link, setLink] = useState('');
  const isValid = isValidHttpUrl(link);
  return (
    <TextField error={!isValid}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>{translate('link_title_text')}</TextField.TitleLayout.Title>
      </TextField.TitleLayout>
      <TextField.InputLayout>
        <TextField.InputLayout.Input
          value={link}
          onChangeText={(text) => {
            setLink(text);
            onLinkChange(text);
          }}
          placeholder={translate('enter_link')}
          keyboardType="url"
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="next"
          testID="post-link-input"
        />
      </TextField.InputLayout>
      {!isValid && (
        <TextField.HelperLayout>
          <TextField.HelperLayout.HelpText>
            {translate('invalid_link')}
          </TextField.HelperLayout.HelpText>
        </TextField.HelperLayout>
      )}
    </TextField>
  );
}
