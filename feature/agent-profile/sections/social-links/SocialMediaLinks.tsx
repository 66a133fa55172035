import { IconButton } from '@tessel/button';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import type { getSocialLinks } from '../about/social-links/getSocialLinks';
import { RedirectionModal } from './RedirectionModal';

type Links = NonNullable<ReturnType<typeof getSocialLinks>>;

interface Props {
  links: Links;
  onPress: (socialMedia: Links[number]['id']) => void;
  testID?: string;
}

/** An icon for each of the agent's pages elsewhere. */
export function SocialMediaLinks({ links, onPress, testID }: Props) {
  const translate = useAgentsTranslation();
  const [url, setUrl] = useState('');
  const [isLeaving, setLeaving] = useState(false);

  return (
    <View style={styles.row} testID={testID}>
      {links.map(({ id, icon: Logo, url: address }) => (
        <IconButton
          key={id}
          type="tertiary"
          accessibilityRole="link"
          accessibilityLabel={id === 'link' ? translate('social_link_website') : id}
          onPress={() => {
            onPress(id);
            setUrl(address);
            setLeaving(true);
          }}
        >
          <Logo width={24} height={24} />
        </IconButton>
      ))}
      <RedirectionModal
        title={translate('event_redirection_title')}
        text={translate('event_redirection_description')}
        buttonText={translate('cancel')}
        url={url}
        isVisible={isLeaving}
        onClosePress={() => setLeaving(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginLeft: -8 },
});
