import { useScreenEnd } from '@core/navigation';
import { showDialog } from '@platform/dialogs';
import { sharing } from '@platform/sharing';
import { useNavigation } from '@react-navigation/native';
import { RoundButton } from '@tessel/button';
import { Header } from '@tessel/header';
import { SharerightOutline } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useRef } from 'react';
import {
  type LayoutChangeEvent,
  RefreshControl,
  type RefreshControlProps,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ProfileLoader } from '../kit/loading/ProfileLoader';
import { regionBaseUrl } from '../regionBaseUrl';
import { AboutDetails } from '../sections/about/AboutDetails';
import { ActiveListingsDetails } from '../sections/active-listings/ActiveListingsDetails';
import { AwardsDetails } from '../sections/awards/AwardsDetails';
import { CoverMediaSection } from '../sections/cover/CoverMediaSection';
import { EventDetails } from '../sections/events/EventDetails';
import { Feedback } from '../sections/feedback/Feedback';
import { ContentMediaGuidelinesLink } from '../sections/guidelines/ContentMediaGuidelinesLink';
import { HighlightedListingsDetails } from '../sections/highlighted-listings/HighlightedListingsDetails';
import { OperatesInDetails } from '../sections/operates-in/OperatesInDetails';
import { PackUpgrade } from '../sections/pack-upgrade/PackUpgrade';
import { PostsDetails } from '../sections/posts/list/PostsDetails';
import { ProfileDetails } from '../sections/profile-photo/ProfileDetails';
import { FeaturedReviewSection } from '../sections/reviews/FeaturedReviewSection';
import { Vendaro } from '../sections/seller-pitch/Vendaro';
import { SkillsDetails } from '../sections/skills/SkillsDetails';
import { SpecialisationsDetails } from '../sections/skills/SpecialisationsDetails';
import { TransactionDetails } from '../sections/transactions/TransactionDetails';
import {
  agentEmailAtom,
  agentNameAtom,
  agentProfileAtom,
  agentProfileResultAtom,
  loadActionAtom,
} from '../state/profileAtoms';
import {
  RefreshAgentProfileAction,
  refreshActionAtom,
  refreshResultAtom,
} from '../state/refreshAtoms';
import { agentIdAtom } from '../state/rootAtoms';
import { useAgentsTranslation } from '../useAgentsTranslation';
import { useProfileTracker } from '../useProfileTracker';
import { ProfilePlaceholder } from './ProfilePlaceholder';

function useLandingEvent() {
  const track = useProfileTracker();
  useEffect(() => track('landing'), [track]);
}

function useShare() {
  const agentId = useAtomValue(agentIdAtom);
  const title = useAtomValue(agentNameAtom);
  const email = useAtomValue(agentEmailAtom);
  return () => {
    const url = `${regionBaseUrl}/agent/${agentId}`;
    sharing.share({ url, title, email }).catch(() => {});
  };
}

/** The profile as consumers see it, with a way to the editor of each section. */
export function AgentProfile() {
  useLandingEvent();
  const share = useShare();
  const load = useSetAtom(loadActionAtom);
  const isUpgradeOffered = useAtomValue(agentProfileAtom)?.shouldShowUpgradeSection;

  const scrollView = useRef<ScrollView>(null);
  const transactions = useRef<View>(null);
  const activeListingsTop = useRef(0);

  const content = useScreenEnd();
  const backgroundColor = useTessel().color('fill/neutral/secondary');
  const about = (
    <AboutDetails
      transactionDetailsRef={isUpgradeOffered ? undefined : transactions}
      scrollViewRef={scrollView}
    />
  );

  return (
    <View style={[styles.page, { backgroundColor }]}>
      <ProfileHeader rightIconPress={share} />
      <ProfileLoader
        atom={agentProfileResultAtom}
        LoadingComponent={ProfilePlaceholder}
        onRetry={load}
      >
        <ScrollView
          ref={scrollView}
          style={{ backgroundColor }}
          contentContainerStyle={content}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          refreshControl={<AgentProfileRefreshControl />}
        >
          <CoverMediaSection referer={regionBaseUrl}>
            <ProfileDetails />
          </CoverMediaSection>
          {isUpgradeOffered ? (
            <>
              <PackUpgrade />
              {about}
              <AwardsDetails />
            </>
          ) : (
            <>
              <FeaturedReviewSection />
              {about}
              <Vendaro />
              <HighlightedListingsDetails
                onViewAllListingPress={() =>
                  scrollView.current?.scrollTo({ y: activeListingsTop.current, animated: true })
                }
              />
              <SpecialisationsDetails />
              <SkillsDetails />
              <AwardsDetails />
              <TransactionDetails ref={transactions} />
              <OperatesInDetails />
              <ActiveListingsDetails
                onLayout={({ nativeEvent }: LayoutChangeEvent) => {
                  activeListingsTop.current = nativeEvent.layout.y;
                }}
              />
              <PostsDetails />
              <EventDetails />
              <ContentMediaGuidelinesLink />
              <Feedback />
            </>
          )}
        </ScrollView>
      </ProfileLoader>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

function ProfileHeader({ rightIconPress }: { rightIconPress: () => void }) {
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const translate = useAgentsTranslation();
  return (
    <Header title={translate('profile')} top={top} onLeave={navigation.goBack}>
      <RoundButton small accessibilityLabel={translate('share')} onPress={rightIconPress}>
        <SharerightOutline />
      </RoundButton>
    </Header>
  );
}

/** Loads the profile again when the page is pulled down. */
function AgentProfileRefreshControl(props: Partial<RefreshControlProps>) {
  const { top } = useSafeAreaInsets();
  const result = useAtomValue(refreshResultAtom);
  const act = useSetAtom(refreshActionAtom);

  useEffect(() => {
    if (result?.status !== 'failure') return;
    const forget = () => act(RefreshAgentProfileAction.Reset);
    showDialog({
      title: 'Refresh Error',
      message: result.exception instanceof Error ? result.exception.message : undefined,
      buttons: [{ text: 'Ok', onPress: forget }],
      isCancelable: true,
      onDismiss: forget,
    });
  }, [result, act]);

  return (
    <RefreshControl
      tintColor="#000000"
      progressViewOffset={top}
      {...props}
      refreshing={result?.status === 'loading'}
      onRefresh={() => act(RefreshAgentProfileAction.Refresh)}
    />
  );
}
