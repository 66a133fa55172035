import { useState } from 'react';
import { CheckedTextField } from '../../../kit/CheckedTextField';
import { isValidHttpUrl } from '../../../links/isValidHttpUrl';
import { useAgentsTranslation } from '../../../useAgentsTranslation';

/** The address of the page that a post leads to. */
export function LinkInputForm({ onLinkChange }: { onLinkChange: (link: string) => void }) {
  const translate = useAgentsTranslation();
  const [link, setLink] = useState('');
  const isValid = isValidHttpUrl(link);
  return (
    <CheckedTextField
      isLink
      title={translate('link_title_text')}
      error={!isValid && translate('invalid_link')}
      value={link}
      onChangeText={(text) => {
        setLink(text);
        onLinkChange(text);
      }}
      placeholder={translate('enter_link')}
      returnKeyType="next"
      testID="post-link-input"
    />
  );
}
