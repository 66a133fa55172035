import { beginEditingAtom } from '@feature/agent-profile/state/about/beginEditingAtom';
import { EditType } from '@feature/agent-profile/state/about/EditType';
import { Button } from '@tessel/button';
import { PlusAddSmallOutline } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import type { RefObject } from 'react';
import { type ScrollView, View } from 'react-native';
import { PageSection } from '../../kit/PageSection';
import { ExpandableButton } from '../../kit/read-more/ExpandableButton';
import { Screen } from '../../Screen';
import { packageTypeAtom } from '../../state/profileAtoms';
import { ratingsPressAtom } from '../../state/rootAtoms';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { useProfileTracker } from '../../useProfileTracker';
import { SocialLinkList } from '../social-links/SocialLinkList';
import { aboutDetailsAtom } from './aboutDetailsAtom';
import { AboutAttributes } from './profile/AboutAttributes';

interface Props {
  /** Missing where the page does not show the transactions. */
  transactionDetailsRef?: RefObject<View | null>;
  scrollViewRef: RefObject<ScrollView | null>;
}

/** What the framework's types leave out. */
interface InnerView {
  getInnerViewRef?: () => View | null;
}

/** Who the agent is. The smallest package shows the facts alone. */
export function AboutDetails({ transactionDetailsRef, scrollViewRef }: Props) {
  const { spacing } = useTessel();
  const translate = useAgentsTranslation();
  const track = useProfileTracker();
  const navigation = useProfileNavigation();
  const beginEditing = useSetAtom(beginEditingAtom);
  const packageType = useAtomValue(packageTypeAtom);
  const openRatings = useAtomValue(ratingsPressAtom);
  const { firstName, socialProfile } = useAtomValue(aboutDetailsAtom);
  const isBronze = packageType === 'BRONZE';

  const open = (editType: EditType) => {
    beginEditing();
    navigation.navigate(Screen.EditAboutDetails, { editType });
  };
  const edit = (editType: EditType) => {
    track('click_update_about_me');
    open(editType);
  };
  const scrollToTransactions = () => {
    const scrollView = scrollViewRef.current as InnerView | null;
    const page = scrollView?.getInnerViewRef?.();
    if (!page) return;
    transactionDetailsRef?.current?.measureLayout(page, (_, y) =>
      scrollViewRef.current?.scrollTo({ y: y - spacing('x4'), animated: true }),
    );
  };

  return (
    <PageSection
      title={translate('about_details_section_title', { firstName })}
      editBtnProps={isBronze ? undefined : { onPress: () => edit(EditType.AllInfo) }}
    >
      <AboutAttributes
        scrollToTransactionDetails={transactionDetailsRef && scrollToTransactions}
        navigateToRatingsAndReviews={openRatings}
        navigateToEditLanguages={() => open(EditType.Language)}
      />
      {!isBronze && (
        <>
          <AboutDescription navigateToEditDetailsScreen={edit} />
          <SocialLinkList socialProfiles={socialProfile} navigateToEditDetailsScreen={edit} />
        </>
      )}
    </PageSection>
  );
}

interface AboutDescriptionProps {
  navigateToEditDetailsScreen: (editType: EditType) => void;
}

/** What the agent says of themselves. */
function AboutDescription({ navigateToEditDetailsScreen }: AboutDescriptionProps) {
  const translate = useAgentsTranslation();
  const { aboutYou, firstName } = useAtomValue(aboutDetailsAtom);

  if (aboutYou) {
    return (
      <View testID="about-bio">
        <ExpandableButton
          text={aboutYou.trim()}
          title={translate('about_details_section_title', { firstName })}
        />
      </View>
    );
  }
  return (
    <Button type="secondary" onPress={() => navigateToEditDetailsScreen(EditType.Description)}>
      <Button.Icon>
        <PlusAddSmallOutline />
      </Button.Icon>
      <Button.Text>{translate('post_description_title')}</Button.Text>
    </Button>
  );
}
