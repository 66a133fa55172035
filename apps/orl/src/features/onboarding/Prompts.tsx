import { Notification } from '@orl/base/application/Notification';
import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { t } from '@orl/base/texts/t';
import { useUser } from '@orl/domain/session/useUser';
import { Button } from '@orl/kit/Button';
import { links } from '@platform/links';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OnBoarding } from './OnBoarding';
import { PromptCard } from './PromptCard';
import { PromptModal } from './PromptModal';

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

interface NotificationPermissionPromptProps {
  visible?: boolean;
  /** Called with false once it is answered. */
  onPress: (isVisible: false) => void;
}

/** Asks for the permission to tell of new leads while the app is closed. */
function NotificationPermissionPrompt({
  visible = false,
  onPress,
}: NotificationPermissionPromptProps) {
  if (!visible) return null;
  const close = () => onPress(false);
  const openSettings = () =>
    links
      .openSettings()
      .catch(() => {})
      .then(close);
  return (
    <PromptModal aria-label={t('notification_permission_prompt_title')} onClose={close}>
      <View style={styles.card}>
        <PromptCard
          picture="notification"
          title={t('notification_permission_prompt_title')}
          description={t('notification_permission_prompt_description')}
        >
          <Button.Contained
            title={t('notification_permission_prompt_positive_button')}
            onPress={openSettings}
          />
          <Button.Outlined
            title={t('notification_permission_prompt_negative_button')}
            onPress={close}
          />
        </PromptCard>
      </View>
    </PromptModal>
  );
}

const styles = StyleSheet.create({ card: { padding: 16 } });
