import { EventTypes } from '@core/services/marketplace-bff';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { CheckedTextField } from '../../../kit/CheckedTextField';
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

  // A text that was typed before, and no longer shows, is not to be published.
  useEffect(() => (isOnline ? setLink('') : setLocation('')), [isOnline, setLink, setLocation]);

  const change = (typed: string) => {
    setText(typed);
    if (!isOnline) return setLocation(typed);
    const isValid = isValidEventLink(typed);
    setError(!isValid);
    setLink(isValid ? typed : '');
  };

  return (
    <CheckedTextField
      isLink={isOnline}
      title={translate(`create_event_${kind}_title`)}
      error={hasError && translate('create_event_link_error')}
      value={text}
      onChangeText={change}
      placeholder={translate(`create_event_${kind}_placeholder`)}
      testID="event-location-input"
    />
  );
}

/** The place or the link, by the type of the event. Each type begins with an empty field. */
export function EventLocationInput() {
  const type = useAtomValue(eventTypeAtom);
  return <LocationField key={type} isOnline={type === EventTypes.Online} />;
}
