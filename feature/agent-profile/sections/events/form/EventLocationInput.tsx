import { EventTypes } from '@core/services/marketplace-bff';
import { TextField } from '@tessel/text-field';
import { useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { eventLinkAtom, eventLocationAtom, eventTypeAtom } from './eventFormAtoms';
import { isValidEventLink } from './isValidEventLink';

function LocationField({ isOnline }: { isOnline: boolean }) {
  const translate = useAgentsTranslation();
  const setLocation = useSetAtom(eventLocationAtom);
  const setLink = useSetAtom(eventLinkAtom);
  const [text, setText] = useState('');
  const [hasError, setError] = useState(false);
  const kind = isOnline ? 'link' : 'location';

  const change = (typed: string) => {
    setText(typed);
    if (!isOnline) return setLocation(typed);
    const isValid = isValidEventLink(typed);
    setError(!isValid);
    setLink(isValid ? typed : '');
  };

  return (
    <TextField error={hasError}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>
          {translate(`create_event_${kind}_title`)}
        </TextField.TitleLayout.Title>
      </TextField.TitleLayout>
      <TextField.InputLayout>
        <TextField.InputLayout.Input
          value={text}
          onChangeText={change}
          placeholder={translate(`create_event_${kind}_placeholder`)}
          testID="event-location-input"
          {...(isOnline && { keyboardType: 'url', autoCapitalize: 'none', autoCorrect: false })}
        />
      </TextField.InputLayout>
      {hasError && (
        <TextField.HelperLayout>
          <TextField.HelperLayout.HelpText>
            {translate('create_event_link_error')}
          </TextField.HelperLayout.HelpText>
        </TextField.HelperLayout>
      )}
    </TextField>
  );
}

/** The place or the link, by the type of the event. Each type begins with an empty field. */
export function EventLocationInput() {
  const type = useAtomValue(eventTypeAtom);
  return <LocationField key={type} isOnline={type === EventTypes.Online} />;
}
