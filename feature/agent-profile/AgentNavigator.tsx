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
import { AgentProfileScreen } from './page/AgentProfileScreen';
import { Screen } from './Screen';
import * as sections from './sections';
import { agentIdAtom, leadIntentAtom, originPageAtom, ratingsPressAtom } from './state/rootAtoms';

interface Props {
  /** The agent who is logged in. */
  agentId: number;
  /** The page from which the profile was opened. */
  originPage?: string;
  leadIntent?: string;
  /** Opens the agent's ratings and reviews, where there is such a page. */
  onRatingsPress?: () => void;
}

/** Each screen is evaluated when it is first opened. */
const screens: Record<keyof typeof Screen, () => ComponentType> = {
  AgentProfile: () => AgentProfileScreen,
  ActiveListingMap: () => sections.ActiveListingsMapScreen,
  AddFeedback: () => sections.AddFeedback,
  Awards: () => sections.AwardsScreen,
  CoverMediaScreen: () => sections.CoverMediaScreen,
  Transactions: () => sections.TransactionScreen,
  EditProfilePhoto: () => sections.EditProfilePhoto,
  EditProfileFrame: () => sections.EditProfileFrame,
  Post: () => sections.PostScreen,
  EditJobTitle: () => sections.EditJobTitle,
  TermsAndConditions: () => sections.TermsAndConditions,
  ContentMediaGuidelines: () => sections.ContentMediaGuidelines,
  EditLanguages: () => sections.EditLanguages,
  EditSkills: () => sections.EditSkills,
  EditAboutDetails: () => sections.EditAboutDetails,
  EditFeaturedReview: () => sections.EditFeaturedReview,
  EditOperatesIn: () => sections.EditOperatesIn,
  EditHighlightedListings: () => sections.EditHighlightedListings,
  CreatePost: () => sections.CreatePost,
  CreateEvent: () => sections.CreateEvent,
  SelectListing: () => sections.SelectListing,
  EditSpecialisationsDetails: () => sections.EditSpecialisationsDetails,
  AddBackgroundVideo: () => sections.AddBackgroundVideo,
  VideoPreview: () => sections.VideoPreview,
  ImagePreview: () => sections.ImagePreview,
  SlideshowPreview: () => sections.SlideshowPreview,
  CropImage: () => sections.CropImageScreen,
  PackUpgrade: () => sections.PackUpgradeScreen,
};

const Stack = createNativeStackNavigator();

/** The agent's public profile, and the editors of its sections. */
export function AgentNavigator({ agentId, originPage, leadIntent, onRatingsPress }: Props) {
  useFeatureTexts(AgentsTranslation);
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
