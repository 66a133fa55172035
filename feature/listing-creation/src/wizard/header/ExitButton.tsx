import { useScreenEventTracker } from '@core/analytics';
import { useTranslate } from '@core/i18n';
import { onBackPress } from '@platform/back-button';
import { useNavigation } from '@react-navigation/native';
import { Button, IconButton } from '@tessel/button';
import { CrossedLargeCloseOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom, useStore } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { watchOpening } from '../../base/flowAtom';
import { tellHostOf } from '../../base/hostMessages';
import { Screen } from '../../base/Screen';
import { ListingStatus } from '../../data/listings-wrapper/codes';
import { currentScreenAtom } from '../../draft/flowAtoms';
import {
  isActiveListingAtom,
  listingAtom,
  listingCreationEventTrackingAtom,
} from '../../draft/listingAtoms';
import { lookForChangesAtom } from '../../draft/savedListingAtom';
import { validateAllActionAtom, validateAllResultAtom } from '../../draft/validateAllAtoms';
import { TesselCompactModal } from '../../kit';
import { showStepAlertAtom } from '../../kit/frame/showStepAlertAtom';
import { stackNavigationRef } from '../../kit/frame/stackNavigationRef';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { isLeavingAtom } from '../LeaveGuard';
import { isSaveRefusedAtom } from '../saving/saveListing';
import { stepsAtom } from '../stepsAtom';

/**
 * Leaves the wizard. What was changed is saved on the way; the agent is asked first where that would
 * show on the portals, or where it cannot be saved.
 */
export function ExitButton({ isOnFirstScreen }: { isOnFirstScreen: boolean }) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const host = useNavigation();
  const store = useStore();
  const [question, ask] = useState<'save' | 'incomplete'>();
  const isChecking = useRef(false);
  const track = useExitTracker();
  const failedSteps = useFailedSteps(() => {
    if (isChecking.current) ask('incomplete');
    isChecking.current = false;
  });

  async function pressExit() {
    track({ label: 'listing_creation_exit_click' });
    const isStillOpen = watchOpening(store.get);
    const hasChanges = await store.set(lookForChangesAtom);
    if (!isStillOpen()) return;
    if (!hasChanges) {
      leave();
      return;
    }
    isChecking.current = true;
    store.set(validateAllActionAtom, () => {
      // A slow check may end when a message has already led the agent elsewhere.
      if (!isChecking.current || !host.isFocused()) return;
      isChecking.current = false;
      const isHidden = store.get(listingAtom)?.statusCode === ListingStatus.Draft;
      if (isHidden && !store.get(isSaveRefusedAtom)) save();
      else ask('save');
    });
  }

  function save() {
    ask(undefined);
    stackNavigationRef.current?.navigate(Screen.SaveListing);
  }

  function leave() {
    ask(undefined);
    store.set(isLeavingAtom, true);
    const listing = store.get(listingAtom);
    if (listing?.listingId) tellHostOf(listing);
  }

  function discard() {
    track({ label: 'listing_creation_exit_confirmation_click', button: 'confirm' });
    leave();
  }

  // On the first screen the back button of the phone would leave the wizard as well.
  const pressBack = useEffectEvent(() => {
    const isHere = host.isFocused();
    if (isHere) pressExit();
    return isHere;
  });
  useEffect(
    () => (isOnFirstScreen ? onBackPress(() => pressBack()) : undefined),
    [isOnFirstScreen],
  );

  const isLive = useAtomValue(isActiveListingAtom);
  const stay = () => ask(undefined);
  return (
    <>
      <IconButton
        type="tertiary"
        testID="test-exit-button"
        aria-label={t('exit')}
        onPress={pressExit}
      >
        <CrossedLargeCloseOutline />
      </IconButton>
      <ExitQuestion
        isVisible={question === 'save'}
        title={t('exit_title')}
        text={t(isLive ? 'exit_description_live' : 'exit_description')}
        answer={t('exit_save')}
        onAnswer={save}
        onDiscard={discard}
        onDismiss={stay}
      />
      <ExitQuestion
        isVisible={question === 'incomplete'}
        title={t('exit_incomplete_title')}
        text={t('exit_incomplete_description', { steps: failedSteps.join(', ') })}
        answer={t('exit_stay')}
        onAnswer={stay}
        onDiscard={discard}
        onDismiss={stay}
      />
    </>
  );
}

interface ExitQuestionProps {
  isVisible: boolean;
  title: string;
  text: string;
  /** What the agent had better do. */
  answer: string;
  onAnswer: () => void;
  onDiscard: () => void;
  onDismiss: () => void;
}

function ExitQuestion({ isVisible, title, text, answer, ...on }: ExitQuestionProps) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  return (
    <TesselCompactModal isVisible={isVisible} headline={title} onClose={on.onDismiss}>
      <TesselCompactModal.Body style={{ gap: spacing('x3') }}>
        <Text typography="body/s">{text}</Text>
        <Button onPress={on.onAnswer}>
          <Button.Text>{answer}</Button.Text>
        </Button>
        <Button type="secondary" onPress={on.onDiscard}>
          <Button.Text>{t('exit_without_saving')}</Button.Text>
        </Button>
      </TesselCompactModal.Body>
    </TesselCompactModal>
  );
}

function useExitTracker() {
  const track = useScreenEventTracker();
  const tracking = useAtomValue(listingCreationEventTrackingAtom);
  const screen = useAtomValue(currentScreenAtom);
  return (details: { label: string; button?: string }) => {
    if (!tracking) return;
    track(tracking.event, {
      page_location: getPageLocation(screen),
      ...details,
      ...tracking.payload,
    });
  };
}

/** The names of the steps that keep the listing from being saved. The first is told at once. */
function useFailedSteps(onFailure: () => void) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const result = useAtomValue(validateAllResultAtom);
  const steps = useAtomValue(stepsAtom);
  const showAlert = useSetAtom(showStepAlertAtom);

  const tell = useEffectEvent(() => {
    const failed = steps[result.errorIndex];
    if (failed) showAlert(failed);
    onFailure();
  });
  useEffect(() => {
    if (result.hasError) tell();
  }, [result]);
  return result.failing.map((position) => t(steps[position]?.title ?? ''));
}

const names: Partial<Record<string, string>> = {
  [Screen.ListingType]: 'listing-type',
  [Screen.Details]: 'unit-details',
  [Screen.PlatformPosting]: 'platform-posting',
};

/** How analytics events call a screen of the wizard. */
const getPageLocation = (screen: string) => names[screen] ?? screen.toLowerCase();
