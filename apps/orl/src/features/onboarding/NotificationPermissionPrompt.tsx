/*
 * Offers the way to the phone's settings in a modal card and tells its owner once the agent has
 * answered. Both buttons and the modal's own close request end in the same `onPress(false)`. It
 * keeps no state, so it stays on screen until the owner sets `visible` to false.
 */
import { Button } from '@orl/kit/button';
import { t } from '@orl/shell/texts';
import { links } from '@platform/links';
import { StyleSheet, View } from 'react-native';
import { PromptCard } from './PromptCard';
import { PromptModal } from './PromptModal';

interface Props {
  visible?: boolean;
  /** Called with false once it is answered. */
  onPress: (isVisible: false) => void;
}

/** Asks for the permission to tell of new leads while the app is closed. */
export function NotificationPermissionPrompt({ visible = false, onPress }: Props) {
  if (!visible) return null;
  const close = () => onPress(false);
  // The catch stands before the then, so the prompt also closes when the settings can't be opened.
  const openSettings = () =>
    links
      .openSettings()
      .catch(() => {})
      .then(close);
  return (
    <PromptModal onClose={close}>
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
