import { Notification, StringifyAsyncStorage } from '@orl/shell/application';
import { useUser } from '@orl/shell/providers';
import { useEffect, useEffectEvent, useState } from 'react';
import { NotificationPermissionPrompt } from './NotificationPermissionPrompt';
import { OnBoarding } from './OnBoarding';

const { notificationPermissionPrompted, listingsV3OnboardingTooltip } = StringifyAsyncStorage.KEY;

type Step = 'permission' | 'prices';

/**
 * The first visit after a login has the tip at the listings, for the agents who get one; its end is
 * stored as false.
 */
async function findStep(hasTip: boolean): Promise<Step | undefined> {
  const [tip, wasAsked] = await Promise.all([
    StringifyAsyncStorage.getItem(listingsV3OnboardingTooltip),
    StringifyAsyncStorage.getItem(notificationPermissionPrompted),
  ]);
  if (hasTip && tip !== false) return undefined;
  if (wasAsked) return 'prices';
  // The settings to which the prompt leads have a switch only once the phone itself has asked.
  return (await Notification.requestPermission().catch(() => true)) ? 'prices' : 'permission';
}

/** What the app has to say to an agent who opens it, one thing at a time. */
export function Prompts() {
  const [step, setStep] = useState<Step>();
  const [hasSlides, setSlides] = useState(false);
  const hasTip = !!useUser().user?.featureToggle?.isListingManagementV3AppEnabled;

  const begin = useEffectEvent(() => findStep(hasTip).then(setStep, () => {}));
  useEffect(() => void begin(), []);

  function finishPermission() {
    setStep('prices');
    StringifyAsyncStorage.setItem(notificationPermissionPrompted, true).catch(() => {});
  }

  return step === 'prices' ? (
    <OnBoarding displayOnBoarding={hasSlides} setDisplayOnBoarding={setSlides} />
  ) : (
    <NotificationPermissionPrompt visible={step === 'permission'} onPress={finishPermission} />
  );
}
