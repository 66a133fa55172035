import { themedStyles } from '@vd/base/theme/themedStyles';
import { Button } from '@vd/kit/Button';
import { StyleSheet, View } from 'react-native';

interface Props {
  id: string;
  title: string;
  onPress: () => void;
}

/** The one button of a screen, at its end. */
export function PurchaseFooter({ title, ...button }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.footer}>
      <Button
        {...button}
        size={Button.sizes.Large}
        isPrimary
        title={{ name: title }}
        style={styles.button}
      />
    </View>
  );
}

const useStyles = themedStyles(({ footer }) => StyleSheet.create({ footer, button: { flex: 1 } }));
