import { useAtomValue } from 'jotai';
import { PageSection } from '../../kit/PageSection';
import { Screen } from '../../Screen';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { AwardItem } from './AwardItem';
import { agentAwardsAtom } from './agentAwardsAtom';

const shownHere = 3;

/** The first awards of the agent, and the way to the others. */
export function AwardsDetails() {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const awards = useAtomValue(agentAwardsAtom) ?? [];
  if (awards.length === 0) return null;

  const others = awards.length - shownHere;
  return (
    <PageSection
      title={translate('award_details_section_title')}
      testID="awards-details"
      showDivider
      secondaryButton={
        others > 0
          ? {
              label: translate('view_n_more', { n: others }),
              type: 'secondary',
              small: true,
              onPress: () => navigation.navigate(Screen.Awards),
            }
          : undefined
      }
    >
      {awards.slice(0, shownHere).map((award) => (
        <AwardItem key={award.id} {...award} />
      ))}
    </PageSection>
  );
}
