/*
 * Puts the screens of the agent's profile into one stack and gives them what the host app passes
 * in. The props go into atoms around the whole tree, so that a screen can read them without route
 * parameters. Routes come from one table, keyed like Screen, that maps each key to a function
 * returning its component; the stack calls such a function when it needs the screen.
 */
import { useFeatureTexts } from '@core/i18n';
import { oncePerPress } from '@core/navigation';
import { ScreenErrorBoundary } from '@core/result-ui';
import { HydrateAtoms } from '@core/usecase';
import { DrawingBoard } from '@platform/drawing';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { AgentsTranslation } from './AgentsTranslation';
import { LoadingContainer } from './kit/loading/LoadingContainer';
import { ToastContainer } from './kit/toast/ToastContainer';
import { CropImageScreen } from './media/crop/CropImageScreen';
import { AgentProfileScreen } from './page/AgentProfileScreen';
import { Screen } from './Screen';
import { EditAboutDetails } from './sections/about/EditAboutDetails';
import { ActiveListingsMapScreen } from './sections/active-listings/map/ActiveListingsMap';
import { AwardsScreen } from './sections/awards/AwardsScreen';
import { ImagePreviewScreen as ImagePreview } from './sections/cover/editing/ImagePreviewScreen';
import { SlideshowPreviewScreen as SlideshowPreview } from './sections/cover/slideshow/SlideshowPreviewScreen';
import { AddBackgroundVideo } from './sections/cover/video/AddBackgroundVideo';
import { VideoPreviewScreen as VideoPreview } from './sections/cover/video/VideoPreviewScreen';
import { CoverMediaScreen } from './sections/cover/viewer/CoverMediaScreen';
import { CreateEvent } from './sections/events/form/CreateEvent';
import { SelectListing } from './sections/events/form/SelectListing';
import { AddFeedback } from './sections/feedback/AddFeedback';
import { ContentMediaGuidelines } from './sections/guidelines/ContentMediaGuidelines';
import { TermsAndConditions } from './sections/guidelines/TermsAndConditions';
import { EditHighlightedListings } from './sections/highlighted-listings/EditHighlightedListings';
import { EditJobTitle } from './sections/job-title/EditJobTitle';
import { EditLanguages } from './sections/languages/EditLanguages';
import { EditOperatesIn } from './sections/operates-in/EditOperatesIn';
import { PackUpgradeScreen } from './sections/pack-upgrade/PackUpgradeScreen';
import { CreatePost } from './sections/posts/form/CreatePost';
import { PostScreen } from './sections/posts/post/PostScreen';
import { EditProfileFrame } from './sections/profile-photo/EditProfileFrame';
import { EditProfilePhoto } from './sections/profile-photo/EditProfilePhoto';
import { EditFeaturedReview } from './sections/reviews/EditFeaturedReview';
import { EditSkills } from './sections/skills/EditSkills';
import { EditSpecialisationsDetails } from './sections/skills/EditSpecialisationsDetails';
import { TransactionScreen } from './sections/transactions/TransactionScreen';
import { agentIdAtom, leadIntentAtom, originPageAtom, ratingsPressAtom } from './state/rootAtoms';

interface Props {
  /** The agent who is logged in. */
  agentId: number;
  /** The page from which the profile was opened. */
  originPage?: string;
  /**
   * Only handed on to its atom; nothing here depends on it.
   */
  leadIntent?: string;
  /** Opens the agent's ratings and reviews, where there is such a page. */
  onRatingsPress?: () => void;
}

/** Each screen is evaluated when it is first opened. */
const screens: Record<keyof typeof Screen, () => ComponentType> = {
  // The functions are needed: where the bundler moves each import to its first use, naming a
  // component directly would evaluate its module together with this table. The type demands an
  // entry for each key of Screen, so a new screen without one does not compile.
  AgentProfile: () => AgentProfileScreen,
  ActiveListingMap: () => ActiveListingsMapScreen,
  AddFeedback: () => AddFeedback,
  Awards: () => AwardsScreen,
  CoverMediaScreen: () => CoverMediaScreen,
  Transactions: () => TransactionScreen,
  EditProfilePhoto: () => EditProfilePhoto,
  EditProfileFrame: () => EditProfileFrame,
  Post: () => PostScreen,
  EditJobTitle: () => EditJobTitle,
  TermsAndConditions: () => TermsAndConditions,
  ContentMediaGuidelines: () => ContentMediaGuidelines,
  EditLanguages: () => EditLanguages,
  EditSkills: () => EditSkills,
  EditAboutDetails: () => EditAboutDetails,
  EditFeaturedReview: () => EditFeaturedReview,
  EditOperatesIn: () => EditOperatesIn,
  EditHighlightedListings: () => EditHighlightedListings,
  CreatePost: () => CreatePost,
  CreateEvent: () => CreateEvent,
  SelectListing: () => SelectListing,
  EditSpecialisationsDetails: () => EditSpecialisationsDetails,
  AddBackgroundVideo: () => AddBackgroundVideo,
  // The key decides the route, not the component's name: this one and the next two are imported
  // under shorter names, and CropImage keeps the longer one.
  VideoPreview: () => VideoPreview,
  ImagePreview: () => ImagePreview,
  SlideshowPreview: () => SlideshowPreview,
  CropImage: () => CropImageScreen,
  PackUpgrade: () => PackUpgradeScreen,
};

/**
 * Created once, outside the component. A navigator made while rendering would be a new type each
 * time, and React would mount all screens afresh and lose the history.
 */
const Stack = createNativeStackNavigator();

/** The agent's public profile, and the editors of its sections. */
export function AgentNavigator({ agentId, originPage, leadIntent, onRatingsPress }: Props) {
  // Called before anything below is rendered, as the screens come later in the same tree.
  useFeatureTexts(AgentsTranslation);
  // onRatingsPress is wrapped in a function because a setter that takes functions for updaters
  // would call it at once and keep its result; this way the callback itself is what comes out, or
  // undefined where there is none. Each screen has its own error boundary, so a failure in one
  // leaves the navigator standing. The drawing board, toasts and loading indicator stand beside
  // the navigator, not in a screen: they stay mounted while screens come and go, and still see the
  // atoms.
  return (
    <HydrateAtoms
      atomValues={[
        [agentIdAtom, agentId],
        [originPageAtom, originPage],
        [leadIntentAtom, leadIntent],
        [ratingsPressAtom, () => onRatingsPress],
      ]}
    >
      <Stack.Navigator
        initialRouteName={Screen.AgentProfile}
        UNSTABLE_router={oncePerPress}
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <ScreenErrorBoundary>{children}</ScreenErrorBoundary>}
      >
        {(Object.keys(screens) as (keyof typeof Screen)[]).map((key) => (
          <Stack.Screen key={key} name={Screen[key]} getComponent={screens[key]} />
        ))}
      </Stack.Navigator>
      <DrawingBoard />
      <ToastContainer />
      <LoadingContainer />
    </HydrateAtoms>
  );
}
