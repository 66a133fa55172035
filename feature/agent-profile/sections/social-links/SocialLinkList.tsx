import type { AgentProfileEntity } from '@core/local-database';
import { RedirectionModal } from '@feature/agent-profile/kit/RedirectionModal';
import { EditType } from '@feature/agent-profile/state/about/EditType';
import { getSocialLinks } from '@feature/agent-profile/state/about/getSocialLinks';
import { Button, IconButton } from '@tessel/button';
import { LockPrivateOutline, PlusAddSmallOutline } from '@tessel/icons';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '../../Screen';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { useProfileTracker } from '../../useProfileTracker';

interface Props {
  /** Missing when the agent's package holds no such links. */
  socialProfiles: AgentProfileEntity['socialProfile'] | undefined;
  navigateToEditDetailsScreen: (editType: EditType) => void;
}

/** Where the agent can be found besides the portal, or the way to say so. */
export function SocialLinkList({ socialProfiles, navigateToEditDetailsScreen }: Props) {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const track = useProfileTracker();
  const links = getSocialLinks(socialProfiles);

  if (links?.length) {
    return (
      <SocialMediaLinks
        links={links}
        onPress={(socialMedia) => track('click_profile_social_media', { socialMedia })}
        testID="about-social-links"
      />
    );
  }
  return (
    <Button
      type="secondary"
      onPress={() =>
        links
          ? navigateToEditDetailsScreen(EditType.SocialLinks)
          : navigation.navigate(Screen.PackUpgrade, { feature: 'Social Links' })
      }
    >
      <Button.Icon>{links ? <PlusAddSmallOutline /> : <LockPrivateOutline />}</Button.Icon>
      <Button.Text>{translate('social_links')}</Button.Text>
    </Button>
  );
}

type Links = NonNullable<ReturnType<typeof getSocialLinks>>;

interface SocialMediaLinksProps {
  links: Links;
  onPress: (socialMedia: Links[number]['id']) => void;
  testID?: string;
}

/** An icon for each of the agent's pages elsewhere. */
function SocialMediaLinks({ links, onPress, testID }: SocialMediaLinksProps) {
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
