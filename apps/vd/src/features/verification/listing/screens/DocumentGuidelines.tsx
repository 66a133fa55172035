import { Icon } from '@tessel/icon';
import {
  File6DocumentTextOutline,
  HomeDoorHouseOutline,
  PeopleCircleUserPersonAvatar2Outline,
} from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { StyleSheet, View } from 'react-native';

const documentList = [
  { textLocaleKey: 'vl.guidelines.agreement', icon: File6DocumentTextOutline },
  { textLocaleKey: 'vl.guidelines.ownership', icon: HomeDoorHouseOutline },
  { textLocaleKey: 'vl.guidelines.owner', icon: PeopleCircleUserPersonAvatar2Outline },
];

/** Which documents prove that a listing is the agent's to sell or let. */
export function DocumentGuidelines() {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return documentList.map(({ textLocaleKey, icon }) => (
    <View key={textLocaleKey} style={[styles.row, { gap: spacing('x3') }]}>
      <Icon icon={icon} width={40} height={40} />
      <Text typography="body/s" numberOfLines={2} style={styles.text}>
        {formatMessage({ id: textLocaleKey })}
      </Text>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});
