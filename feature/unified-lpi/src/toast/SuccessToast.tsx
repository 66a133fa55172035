import { Icon } from '@tessel/icon';
import { CheckRadioCircleCheckboxCheckCheckmarkConfirmFill } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { ToastButton, type ToastProps, ToastSurface } from './ToastSurface';

export const SuccessToast = ({ text, buttonText, onPress, style, ...surface }: ToastProps) => (
  <ToastSurface {...surface} style={[{ padding: useTessel().spacing('x3') }, style]}>
    <View style={styles.line}>
      <Icon
        icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmFill}
        color="icon/brand/green"
        width={20}
        height={20}
      />
      <Text typography="body/xs" color="text/active/tertiary" numberOfLines={2} style={styles.text}>
        {text}
      </Text>
    </View>
    <View style={styles.action}>
      <ToastButton buttonText={buttonText} onPress={onPress} />
    </View>
  </ToastSurface>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  text: { flexShrink: 1 },
  action: { alignItems: 'flex-end' },
});
