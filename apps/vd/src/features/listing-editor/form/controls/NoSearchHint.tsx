import { useLocalize } from '@vd/base/locale/useLocalize';
import { Text } from '@vd/kit/text/Text';
import { useFormStyles } from '../useFormStyles';

export interface NoSearchHintProps {
  onCreatePress: () => void;
}

/** Leads an agent on whose property the search does not know. */
export function NoSearchHint({ onCreatePress }: NoSearchHintProps) {
  const { searchHint } = useFormStyles();
  const { formatMessage } = useLocalize();
  return (
    <Text id="no-locations-hint" type={Text.types.BodyRegular2} style={searchHint.text}>
      {formatMessage({ id: 'edit_listings.no_locations_hint_title' })}{' '}
      <Text
        id="create-temporary-location"
        type={Text.types.BodyBold2}
        role="button"
        onPress={onCreatePress}
        style={searchHint.action}
      >
        {formatMessage({ id: 'edit_listings.no_locations_hint_description' })}
      </Text>
    </Text>
  );
}
