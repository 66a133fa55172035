import { ChevronLeftSmallOutline } from '@tessel/icons';
import { useAtomValue } from 'jotai';
import { StyleSheet } from 'react-native';
import { EditScreenWrapper } from '../../kit/edit-screen/EditScreenWrapper';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { AwardsList } from './AwardsList';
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
