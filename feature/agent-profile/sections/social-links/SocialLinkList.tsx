import type { AgentProfileEntity } from '@core/local-database';
import { Button } from '@tessel/button';
import { LockPrivateOutline, PlusAddSmallOutline } from '@tessel/icons';
import { Screen } from '../../Screen';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { useProfileTracker } from '../../useProfileTracker';
import { EditType } from '../about/EditType';
import { getSocialLinks } from '../about/social-links/getSocialLinks';
import { SocialMediaLinks } from './SocialMediaLinks';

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
