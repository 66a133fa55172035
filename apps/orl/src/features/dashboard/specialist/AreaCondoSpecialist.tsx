import { Text } from '@orl/kit';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';
import type { SpecialistEntry } from '../data/DashboardData';
import { Item } from './Item';

/** By the code of their entries, in the order in which they are shown. */
const sections = [
  { code: 2, title: 'area_specialist_subscription' },
  { code: 1, title: 'condo_specialist_subscription' },
] as const;

/** The areas and the buildings for which the agent has subscribed. */
export const AreaCondoSpecialist = ({ specialistList }: { specialistList: SpecialistEntry[] }) =>
  sections.map(({ code, title }) => {
    const entries = specialistList.filter(({ type }) => Number(type?.code) === code);
    if (entries.length === 0) return null;
    return (
      <View key={code}>
        <Text role="heading" style={styles.title}>
          {t(title)}
        </Text>
        {entries.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the service sends the ids of places, which repeat
          <Item key={index} item={item} />
        ))}
      </View>
    );
  });

const styles = StyleSheet.create({
  title: { ...Fonts.weight700_16, color: Colors.text, lineHeight: 22, marginVertical: 16 },
});
