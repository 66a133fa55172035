/*
 * Fills the place of an empty notification list. It asks whether the phone permits notifications
 * and picks one of two pairs of texts by the answer; when they are off, a button to the phone's
 * settings is added.
 */
import { Button, Icon, Text } from '@orl/kit';
import { Notification } from '@orl/shell/application';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { links } from '@platform/links';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Says that there is nothing; and how the agent would hear of news, if the phone keeps it quiet. */
export function EmptyNotifications() {
  const isFocused = useIsFocused();
  // Starts as granted, so the plain "nothing here" texts show until the answer comes, and the
  // settings button doesn't flash up for agents who have notifications on.
  const [isGranted, setGranted] = useState(true);
  useEffect(() => {
    // Asked again on each return of focus to the screen. A rejected check changes nothing: the
    // last known answer stays.
    if (isFocused) Notification.isNotificationPermissionGranted().then(setGranted, () => {});
  }, [isFocused]);

  return (
    <View style={styles.block}>
      <View style={styles.disc}>
        <Icon iconName="notification_outline" style={styles.icon} />
      </View>
      <Text role="heading" style={styles.title}>
        {t(isGranted ? 'no_notifications_title' : 'notifications_off_title')}
      </Text>
      <Text style={styles.description}>
        {t(isGranted ? 'no_notifications_description' : 'notifications_off_description')}
      </Text>
      {!isGranted && (
        <Button.Contained
          title={t('open_settings')}
          onPress={() => links.openSettings().catch(() => {})}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  disc: { padding: 40, borderRadius: 64, overflow: 'hidden', backgroundColor: '#0081C61A' },
  icon: { fontSize: 48, color: Colors.primaryBrandingColor },
  title: { ...Fonts.weight500_18, color: Colors.text, textAlign: 'center', marginTop: 24 },
  description: { ...Fonts.weight300_16, color: Colors.text, textAlign: 'center', marginTop: 8 },
  button: { marginTop: 32, paddingVertical: 16, paddingHorizontal: 32 },
});
