import { ChevronLeftSmallOutline } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import type { ComponentProps } from 'react';
import { FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { EditScreenWrapper } from '../../kit/edit-screen/EditScreenWrapper';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { AwardItem } from './AwardItem';
import { agentAwardsAtom } from './agentAwardsAtom';

/** All awards of the agent. */
export function AwardsScreen() {
  const translate = useAgentsTranslation();
  const awards = useAtomValue(agentAwardsAtom) ?? [];
  return (
    <EditScreenWrapper
      isContentScrollable={false}
      header={{
        icon: ChevronLeftSmallOutline,
        titlePosition: 'left',
        title: translate('award_details_section_title'),
      }}
    >
      <AwardsList awards={awards} withSeparator style={styles.list} />
    </EditScreenWrapper>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });

interface AwardsListProps {
  awards: (ComponentProps<typeof AwardItem> & { id: string })[];
  withSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
}

const AwardsList = ({ awards, withSeparator, style }: AwardsListProps) => (
  <FlatList
    data={awards}
    keyExtractor={({ id }) => id}
    renderItem={({ item }) => <AwardItem {...item} maxLines={4} withSeparator={withSeparator} />}
    contentContainerStyle={{ gap: useTessel().spacing('x4') }}
    style={style}
  />
);
