import { useScreenEventTracker } from '@core/analytics';
import { useTranslate } from '@core/i18n';
import { onBackPress } from '@platform/back-button';
import { useNavigation } from '@react-navigation/native';
import { Button, IconButton } from '@tessel/button';
import { CrossedLargeCloseOutline } from '@tessel/icons';
import { Modal } from '@tessel/modal';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom, useStore } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import { tellHostOf } from '../../base/hostMessages';
import { Screen } from '../../base/Screen';
import { currentScreenAtom } from '../../draft/flowAtoms';
import { listingAtom, listingCreationEventTrackingAtom } from '../../draft/listingAtoms';
import { validateAllActionAtom, validateAllResultAtom } from '../../draft/validateAllAtoms';
import { showStepAlertAtom } from '../../kit/frame/showStepAlertAtom';
import { stackNavigationRef } from '../../kit/frame/stackNavigationRef';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { headerUIAtom } from '../headerUIAtom';
import { isSaveRefusedAtom } from '../saving/isSaveRefusedAtom';
import { stepsAtom } from '../stepsAtom';

/** Saves the listing and leaves the wizard. Where it may not be possible to save, the agent is asked. */
export function ExitButton({ isOnFirstScreen }: { isOnFirstScreen: boolean }) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const host = useNavigation();
  const store = useStore();
  const [isAsking, setAsking] = useState(false);
  const { isSaveEnabled } = useAtomValue(headerUIAtom);
  const isSaveRefused = useAtomValue(isSaveRefusedAtom);
  const validateAll = useSetAtom(validateAllActionAtom);
  const track = useExitTracker();
  useFailedStep();

  function save() {
    setAsking(false);
    validateAll(() => {
      // A slow check may end when a message has already led the agent elsewhere.
      if (host.isFocused()) stackNavigationRef.current?.navigate(Screen.SaveListing);
    });
  }

  function pressExit() {
    track({ label: 'listing_creation_exit_click' });
    if (isSaveEnabled && !isSaveRefused) save();
    else setAsking(true);
  }

  function leave() {
    track({ label: 'listing_creation_exit_confirmation_click', button: 'confirm' });
    setAsking(false);
    host.goBack();
    const listing = store.get(listingAtom);
    if (listing?.listingId) tellHostOf(listing);
  }

  // On the first screen the back button of the phone would leave the wizard as well.
  const pressBack = useEffectEvent(() => host.isFocused() && pressExit());
  useEffect(
    () => (isOnFirstScreen ? onBackPress(() => pressBack()) : undefined),
    [isOnFirstScreen],
  );

  const stay = () => setAsking(false);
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
      <Modal isVisible={isAsking} position="center" onDismiss={stay}>
        <Modal.Header>
          <Modal.Header.Title>{t('exit_title')}</Modal.Header.Title>
          <Modal.Header.Button onPress={stay} />
        </Modal.Header>
        <Modal.Body style={{ gap: spacing('x3') }}>
          <Text typography="body/s">{t('exit_description')}</Text>
          <Button onPress={save}>
            <Button.Text>{t('exit_save')}</Button.Text>
          </Button>
          <Button type="secondary" onPress={leave}>
            <Button.Text>{t('exit_without_saving')}</Button.Text>
          </Button>
        </Modal.Body>
      </Modal>
    </>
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

/** Names the step that keeps the listing from being saved. */
function useFailedStep() {
  const result = useAtomValue(validateAllResultAtom);
  const steps = useAtomValue(stepsAtom);
  const refuse = useSetAtom(isSaveRefusedAtom);
  const showAlert = useSetAtom(showStepAlertAtom);

  const tell = useEffectEvent(() => {
    const failed = steps[result.errorIndex];
    refuse(true);
    if (failed) showAlert(failed);
  });
  useEffect(() => {
    if (result.hasError) tell();
  }, [result]);
}

const names: Partial<Record<string, string>> = {
  [Screen.ListingType]: 'listing-type',
  [Screen.Details]: 'unit-details',
  [Screen.PlatformPosting]: 'platform-posting',
};

/** How analytics events call a screen of the wizard. */
const getPageLocation = (screen: string) => names[screen] ?? screen.toLowerCase();
