import { links } from '@platform/links';
import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { CheckOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AccountManagerInfoModal } from '../AccountManagerInfoModal';
import type { PackUpgradeScreenInfo } from '../packUpgradeScreenInfo';

/** Says what a feature brings that the agent's package lacks, and who can add it. */
export function PackUpgradeScreen({ route }: { route: { params: PackUpgradeScreenInfo } }) {
  const { contentTitle, benefits, footerLink, footerButton, contactModal, tracking } = route.params;
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  const [isContactVisible, setContactVisible] = useState(false);
  const closeContact = () => setContactVisible(false);

  return (
    <Surface backgroundColor="surface" style={styles.screen}>
      <ScrollView contentContainerStyle={{ padding: spacing('x4'), gap: spacing('x6') }}>
        <Text role="heading" typography="title/s">
          {contentTitle}
        </Text>
        {benefits.map(({ title, description }) => (
          <View key={title} style={[styles.benefit, { gap: spacing('x3') }]}>
            <Icon icon={CheckOutline} />
            <View style={[styles.texts, { gap: spacing('x1') }]}>
              <Text typography="label/m">{title}</Text>
              <Text typography="body/s" color="text/active/secondary">
                {description}
              </Text>
            </View>
          </View>
        ))}
      </ScrollView>
      <View
        style={{
          padding: spacing('x4'),
          paddingBottom: spacing('x4') + bottom,
          gap: spacing('x2'),
        }}
      >
        {footerLink.href !== '#' && (
          <Button type="link" onPress={() => links.open(footerLink.href)}>
            <Button.Text>{footerLink.label}</Button.Text>
          </Button>
        )}
        <Button onPress={() => setContactVisible(true)}>
          <Button.Text>{footerButton.label}</Button.Text>
        </Button>
      </View>
      <AccountManagerInfoModal
        {...contactModal}
        tracking={{ ...tracking, contact: tracking.contact_type }}
        isVisible={isContactVisible}
        onClosePress={closeContact}
        onDismiss={closeContact}
      />
    </Surface>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  benefit: { flexDirection: 'row' },
  texts: { flex: 1 },
});
