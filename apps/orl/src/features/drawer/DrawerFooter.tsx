import { DeveloperRegister } from '@orl/atelion-dev-drawer/DeveloperRegister';
import { Text } from '@orl/kit/text';
import { Application } from '@orl/shell/application';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { Platform, StyleSheet } from 'react-native';

const { version, versionSuffix, build, OS } = Application;

/** What the support team asks an agent for. */
export const DrawerFooter = () => (
  <DeveloperRegister>
    <Text selectable style={styles.text}>
      {`${Platform.OS.toUpperCase()} ${OS.version}, ${OS.model}\n`}
      {`${t('version_template', { version })}${versionSuffix} | ${t('build_template', { build })}`}
    </Text>
  </DeveloperRegister>
);

const styles = StyleSheet.create({
  text: { ...Fonts.weight300_12, color: Colors.text02, margin: 16 },
});
