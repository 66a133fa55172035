import { useTestUtils } from '@orl/base/test-ids/useTestUtils';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { IMAGES } from '@orl/base/theme/IMAGES';
import { Tones } from '@orl/base/theme/Tones';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import { Button } from '@orl/kit/Button';
import { Text } from '@orl/kit/Text';
import { FormScrollView } from '@platform/form-scroll-view';
import { links } from '@platform/links';
import { type ComponentProps, memo, type PropsWithChildren, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { InfoDialog } from './InfoDialog';
import { LoginErrorMessageBox } from './LoginErrorMessageBox';

interface Props extends PropsWithChildren {
  notice: ComponentProps<typeof LoginErrorMessageBox>;
}

/** A form of the login, which stays clear of the keyboard. */
export const LoginPage = ({ notice, children }: Props) => (
  <View style={styles.page}>
    <FormScrollView contentContainerStyle={styles.form}>
      <Image source={IMAGES.brandingLogo} resizeMode="contain" style={styles.logo} />
      {children}
    </FormScrollView>
    <PICS />
    <LoginErrorMessageBox {...notice} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white },
  form: { gap: 16, padding: 24 },
  logo: { width: 160, height: 40 },
});

/** What the brand does with personal data, and its terms. It informs; nothing is accepted here. */
const PICS = memo(() => {
  const { bottom } = useSafeAreaInsets();
  const { termOfUse, privacyPolicy } = useAppContext().urls;
  const { injectTestId } = useTestUtils();
  const [isOpen, setOpen] = useState(false);

  const link = (title: string, address: string, testId: string) => (
    <Text
      role="link"
      style={pICSStyles.link}
      onPress={() => links.open(address)}
      {...injectTestId(testId)}
    >
      {title}
    </Text>
  );

  return (
    <View style={[pICSStyles.bar, { height: bottom + 24, paddingBottom: bottom }]}>
      <Button
        title={t('pics_text')}
        hitSlop={12}
        onPress={() => setOpen(true)}
        style={pICSStyles.button}
        textStyle={pICSStyles.buttonText}
        {...injectTestId('pics-text-button')}
      />
      <InfoDialog
        aria-label={t('pics_text')}
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        testId="information-ok-button"
      >
        <Text style={pICSStyles.text}>
          {t('term_and_privacy_text_start')}
          {link(t('term_of_use_link_text'), termOfUse, 'pics-tnc-cta-label')}
          {t('and')}
          {link(t('privacy_policy_link_text'), privacyPolicy, 'pics-privacy-policy-cta-label')}
          {t('term_and_privacy_text_end')}
        </Text>
      </InfoDialog>
    </View>
  );
});

const pICSStyles = StyleSheet.create({
  bar: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Tones.frame,
    backgroundColor: Colors.white,
  },
  button: { minHeight: 24 },
  buttonText: { ...Fonts.weight300_12, color: Tones.ink2 },
  text: { ...Fonts.weight300_16, lineHeight: 24, color: Tones.ink },
  link: { ...Fonts.weight500_16, color: Colors.tintColor },
});
