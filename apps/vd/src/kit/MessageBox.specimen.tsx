import { Colors } from '@vd/base/theme/Colors';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { MessageBox } from '@vd/kit/MessageBox';
import { StyleSheet, View } from 'react-native';

const { Warning1, WarningOutlined, Close } = IconDeskora.icons;

export const Messages = () => (
  <View style={styles.column}>
    <MessageBox iconName={WarningOutlined} title="The listing expires in 5 days" />
    <MessageBox
      iconName={Warning1}
      title="Insufficient ad credits"
      description="You have 3 ad credits left. A day of this campaign costs 12."
      actionText="Contact your account manager"
    />
    <MessageBox
      iconName={Warning1}
      title="Your order is being processed"
      description="Check again later. Invoice INV-7."
      rightIconName={Close}
      containerStyle={styles.purple}
      iconStyle={styles.purpleText}
      titleStyle={styles.purpleText}
      descriptionStyle={styles.purpleText}
    />
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 12 },
  purple: { borderColor: Colors.purpleLighter, backgroundColor: Colors.purpleLightest },
  purpleText: { color: Colors.purpleDark },
});
