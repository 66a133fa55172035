import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { localeSingularOrMultiple } from '@vd/shell/utilities/text';
import { StyleSheet, View } from 'react-native';
import type { SlotSection } from '../slots/getSections';
import type { SlotTab } from '../slotTabs';

interface Props {
  section: SlotSection;
  tabs: readonly SlotTab[];
}

/** The texts of a section: its own among the new launches, otherwise those of its tab. */
function textsOf({ key, tabKey }: SlotSection, tabs: readonly SlotTab[]) {
  const tab = tabs.find((one) => one.tabKey === tabKey);
  const launches = tab?.newLaunchresults?.find((one) => one.key === key);
  if (launches) return { title: launches.subtitle, ...launches };
  const { subtitleTitle: title, subtitleDescriprion: description, countTextId } = tab ?? {};
  return { title, description, countTextId };
}

export function ListHeaderComponent({ section, tabs }: Props) {
  const { formatMessage } = useLocalize();
  const { title, description, countTextId } = textsOf(section, tabs);
  const { length: amount } = section.slots;
  return (
    <View style={styles.header}>
      {!!title && (
        <Text type={Text.types.H3} role="heading">
          {title}
        </Text>
      )}
      {!!description && <Text type={Text.types.BodyRegular2}>{description}</Text>}
      {!!countTextId && (
        <Text type={Text.types.SectionLabel}>
          {formatMessage({ id: localeSingularOrMultiple(countTextId, amount) }, { amount })}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ header: { gap: 4, paddingVertical: 8 } });
