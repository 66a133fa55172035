import { Button } from '@orl/kit/button';
import { Text } from '@orl/kit/text';
import { useAppContext } from '@orl/shell/app-context';
import { useTestUtils } from '@orl/shell/test-ids/useTestUtils';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { links } from '@platform/links';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { InfoDialog } from './InfoDialog';

/** What the brand does with personal data, and its terms. It informs; nothing is accepted here. */
export function PICS() {
  const { bottom } = useSafeAreaInsets();
  const { termOfUse, privacyPolicy } = useAppContext().urls;
  const { injectTestId } = useTestUtils();
  const [isOpen, setOpen] = useState(false);

  const link = (title: string, address: string, testId: string) => (
    <Text
      role="link"
      style={styles.link}
      onPress={() => links.open(address)}
      {...injectTestId(testId)}
    >
      {title}
    </Text>
  );

  return (
    <View style={[styles.bar, { height: bottom + 24, paddingBottom: bottom }]}>
      <Button
        title={t('pics_text')}
        hitSlop={12}
        onPress={() => setOpen(true)}
        style={styles.button}
        textStyle={styles.buttonText}
        {...injectTestId('pics-text-button')}
      />
      <InfoDialog isVisible={isOpen} onClose={() => setOpen(false)} testId="information-ok-button">
        <Text style={styles.text}>
          {t('term_and_privacy_text_start')}
          {link(t('term_of_use_link_text'), termOfUse, 'pics-tnc-cta-label')}
          {t('and')}
          {link(t('privacy_policy_link_text'), privacyPolicy, 'pics-privacy-policy-cta-label')}
          {t('term_and_privacy_text_end')}
        </Text>
      </InfoDialog>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.borderColor,
    backgroundColor: Colors.white,
  },
  button: { minHeight: 24 },
  buttonText: { ...Fonts.weight300_12, color: Colors.text02 },
  text: { ...Fonts.weight300_16, lineHeight: 24, color: Colors.text },
  link: { ...Fonts.weight500_16, color: Colors.tintColor },
});
