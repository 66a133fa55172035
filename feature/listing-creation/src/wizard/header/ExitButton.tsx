import { useScreenEventTracker } from '@core/analytics';
import { useTranslate } from '@core/i18n';
import { tell } from '@core/notices';
import { onBackPress } from '@platform/back-button';
import { useNavigation } from '@react-navigation/native';
import { Button, IconButton } from '@tessel/button';
import { CrossedLargeCloseOutline } from '@tessel/icons';
import { useLabels } from '@tessel/labels';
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
import { hasSavedAtom, isSaveRefusedAtom, isSavingAtom } from '../saving/saveListing';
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
  const isSaving = useAtomValue(isSavingAtom);
  const track = useExitTracker();
  const wrongSteps = useWrongSteps(() => {
    if (isChecking.current) ask('incomplete');
    isChecking.current = false;
  });

  const isHidden = () => store.get(listingAtom)?.statusCode === ListingStatus.Draft;

  async function pressExit() {
    track({ label: 'listing_creation_exit_click' });
    const isStillOpen = watchOpening(store.get);
    const hasChanges = await store.set(lookForChangesAtom);
    if (!isStillOpen()) return;
    if (!hasChanges) {
      if (isHidden() && store.get(hasSavedAtom)) tell({ text: t('saved_as_draft') });
      leave();
      return;
    }
    isChecking.current = true;
    store.set(validateAllActionAtom, () => {
      // A slow check may end when a message has already led the agent elsewhere.
      if (!isChecking.current || !host.isFocused()) return;
      isChecking.current = false;
      if (isHidden() && !store.get(isSaveRefusedAtom)) save();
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

  // What the question said of the save holds no longer.
  const follow = useEffectEvent(async () => {
    if (!question) return;
    if (store.get(isSaveRefusedAtom)) ask(undefined);
    else if (!(await store.set(lookForChangesAtom))) {
      tell({ text: t('listing_saved') });
      leave();
    }
  });
  useEffect(() => {
    if (!isSaving) follow();
  }, [isSaving]);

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
  const tryExit = () => {
    stay();
    pressExit();
  };
  const { leave: leaveAnyway, tryAgain } = useLabels();
  const discardAnswer = isSaving ? leaveAnyway : t('exit_without_saving');
  const incomplete = t('exit_incomplete_description', { steps: wrongSteps.join(', ') });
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
        text={t(isSaving ? 'still_saving' : isLive ? 'exit_description_live' : 'exit_description')}
        answer={t('exit_save')}
        onAnswer={save}
        discardAnswer={discardAnswer}
        onDiscard={discard}
        onDismiss={stay}
      />
      <ExitQuestion
        isVisible={question === 'incomplete'}
        {...(wrongSteps.length > 0
          ? {
              title: t('exit_incomplete_title'),
              text: isSaving ? `${t('still_saving')} ${incomplete}` : incomplete,
              answer: t('exit_stay'),
              onAnswer: stay,
            }
          : {
              title: t('exit_unchecked_title'),
              text: t(isSaving ? 'still_saving' : 'exit_unchecked_description'),
              answer: tryAgain,
              onAnswer: tryExit,
            })}
        discardAnswer={discardAnswer}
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
  discardAnswer: string;
  onDiscard: () => void;
  onDismiss: () => void;
}

function ExitQuestion({ isVisible, title, text, answer, discardAnswer, ...on }: ExitQuestionProps) {
  const { spacing } = useTessel();
  return (
    <TesselCompactModal isVisible={isVisible} headline={title} onClose={on.onDismiss}>
      <TesselCompactModal.Body style={{ gap: spacing('x3') }}>
        <Text typography="body/s">{text}</Text>
        <Button onPress={on.onAnswer}>
          <Button.Text>{answer}</Button.Text>
        </Button>
        <Button type="secondary" onPress={on.onDiscard}>
          <Button.Text>{discardAnswer}</Button.Text>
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
function useWrongSteps(onFailure: () => void) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const result = useAtomValue(validateAllResultAtom);
  const steps = useAtomValue(stepsAtom);
  const showAlert = useSetAtom(showStepAlertAtom);

  const tellFirst = useEffectEvent(() => {
    const failed = steps[result.errorIndex];
    if (failed) showAlert(failed);
    onFailure();
  });
  useEffect(() => {
    if (result.hasError) tellFirst();
  }, [result]);
  return result.wrong.map((position) => t(steps[position]?.title ?? ''));
}

const names: Partial<Record<string, string>> = {
  [Screen.ListingType]: 'listing-type',
  [Screen.Details]: 'unit-details',
  [Screen.PlatformPosting]: 'platform-posting',
};

/** How analytics events call a screen of the wizard. */
const getPageLocation = (screen: string) => names[screen] ?? screen.toLowerCase();
