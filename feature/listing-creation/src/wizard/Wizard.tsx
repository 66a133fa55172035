import { ScreenErrorBoundary } from '@core/result-ui';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useAtomValue, useSetAtom } from 'jotai';
import { type ComponentType, useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { listingCreationIdAtom } from '../base/parameterAtoms';
import { Screen } from '../base/Screen';
import { currentScreenAtom, getSetVisitedScreenAtom } from '../draft/flowAtoms';
import { listingAtom } from '../draft/listingAtoms';
import { buildProfileResultAtom } from '../draft/resultAtoms';
import { markSavedAtom, savedListingAtom } from '../draft/savedListingAtom';
import { fieldsVisibilityAtom } from '../draft/visibility/fieldsVisibilityAtom';
import { stackNavigationRef, type WizardRoutes } from '../kit/frame/stackNavigationRef';
import { Description } from '../steps/description/Description';
import { Details } from '../steps/details/Details';
import { Gallery } from '../steps/gallery/Gallery';
import { ListingType } from '../steps/listing-type/ListingType';
import { Location } from '../steps/location/Location';
import { Price } from '../steps/price/Price';
import { EarlierOrder } from '../steps/publishing/outcome/EarlierOrder';
import { PlatformPosting } from '../steps/publishing/platforms/PlatformPosting';
import { Preview } from '../steps/publishing/preview/Preview';
import { EditCrossListedListingModalTrigger } from './EditCrossListedListingModalTrigger';
import { Header } from './header/Header';
import { animateProgressBar, resetProgressBar } from './header/ProgressBar';
import { headerUIAtom } from './headerUIAtom';
import { LeaveGuard } from './LeaveGuard';
import { ProgressPanel } from './progress/ProgressPanel';
import { SaveListing } from './saving/SaveListing';
import { triggerInitialValidationAtom } from './validationActionsAtom';

const screens: Record<Screen, ComponentType> = {
  ListingType,
  Location,
  Details,
  Price,
  Description,
  Gallery,
  Preview,
  SaveListing,
  PlatformPosting,
};

const Stack = createNativeStackNavigator<WizardRoutes>();

/** The steps, with what stands above and over all of them. */
export const Wizard = ({ firstScreen = Screen.ListingType }: { firstScreen?: Screen }) => (
  <Stack.Navigator
    initialRouteName={firstScreen}
    screenOptions={{ headerShown: false }}
    screenLayout={({ children }) => <ScreenErrorBoundary>{children}</ScreenErrorBoundary>}
    layout={({ state, navigation, children }) => (
      <View style={styles.wizard}>
        <NavigationCapture navigation={navigation} routes={state.routes} />
        <ProgressAnimator />
        <OpenedListing />
        <EarlierOrder />
        <LeaveGuard />
        <ProgressPanel>
          <Header isOnFirstScreen={state.index === 0} />
          <View style={styles.wizard}>{children}</View>
        </ProgressPanel>
        <EditCrossListedListingModalTrigger />
      </View>
    )}
  >
    {Object.values(Screen).map((name) => (
      <Stack.Screen key={name} name={name} component={screens[name]} />
    ))}
  </Stack.Navigator>
);

const styles = StyleSheet.create({ wizard: { flex: 1 } });

interface NavigationCaptureProps {
  navigation: NonNullable<typeof stackNavigationRef.current>;
  /** The routes of the wizard's stack, the current one last. */
  routes: readonly { name: string }[];
}

/** Keeps the step flow in step with the stack of screens. */
function NavigationCapture({ navigation, routes }: NavigationCaptureProps) {
  const draftId = useAtomValue(listingCreationIdAtom);
  const { isSaveEnabled, statusCode } = useAtomValue(headerUIAtom);
  const setCurrentScreen = useSetAtom(currentScreenAtom);
  const setVisited = useSetAtom(getSetVisitedScreenAtom);
  const validate = useSetAtom(triggerInitialValidationAtom);
  const path = routes.map(({ name }) => name).join('/');
  const names = useMemo(() => path.split('/'), [path]);

  useEffect(() => {
    stackNavigationRef.current = navigation;
    return () => {
      stackNavigationRef.current = null;
    };
  }, [navigation]);

  useEffect(() => {
    setCurrentScreen(names.at(-1) ?? '');
    setVisited(names, isSaveEnabled, statusCode);
  }, [names, isSaveEnabled, statusCode, setCurrentScreen, setVisited]);

  useEffect(() => {
    if (!isSaveEnabled || !draftId) return;
    const timer = setTimeout(validate, 0);
    return () => clearTimeout(timer);
  }, [isSaveEnabled, draftId, validate]);

  return null;
}

/** Takes the listing as it opens for what the service has: changes are measured by it. */
function OpenedListing() {
  const isKnown = useAtomValue(savedListingAtom) !== undefined;
  return isKnown ? null : <MarkOpened />;
}

function MarkOpened() {
  const mark = useSetAtom(markSavedAtom);
  const isNew = !useAtomValue(listingAtom)?.listingId;
  const isReady = useAtomValue(buildProfileResultAtom)?.status === 'success';
  useAtomValue(fieldsVisibilityAtom);
  useEffect(() => {
    if (isReady) mark(isNew);
  }, [isReady, isNew, mark]);
  return null;
}

/** Keeps the progress bar at the current step. */
function ProgressAnimator() {
  const currentScreen = useAtomValue(currentScreenAtom);
  const { screens } = useAtomValue(headerUIAtom);
  useEffect(resetProgressBar, []);
  useEffect(() => animateProgressBar(screens, currentScreen), [screens, currentScreen]);
  return null;
}
