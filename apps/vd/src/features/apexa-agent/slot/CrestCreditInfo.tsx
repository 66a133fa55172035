import { numberWithCommas } from '@vd/base/utilities/numbers';
import { CrestCreditIcon } from '@vd/kit/artwork/coins/CrestCreditIcon';
import { Text } from '@vd/kit/text/Text';
import { StyleSheet, View } from 'react-native';

/** A price in Crest credits. */
export const CrestCreditInfo = ({ credits = 0 }: { credits?: number }) => (
  <View style={styles.line}>
    <CrestCreditIcon />
    <Text type={Text.types.BodyBold2}>{numberWithCommas(credits)}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
