import { ArrowDirection, NotificationAlert } from '@vd/kit/NotificationAlert';
import { StyleSheet, View } from 'react-native';

export const Directions = () => (
  <View style={styles.column}>
    <NotificationAlert
      title="Reach more buyers"
      description="Boost this listing to show it above others."
      buttonTitle="Learn more"
    />
    <NotificationAlert
      description="Say whether this listing is still available."
      arrowDirection={ArrowDirection.Up}
      arrowPosition={32}
    />
  </View>
);

const styles = StyleSheet.create({ column: { gap: 32 } });
