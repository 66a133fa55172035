/*
 * Shows the skills on the profile, with the way to the screen that edits them.
 */
import { useAtomValue } from 'jotai';
import { Screen } from '../../Screen';
import { skillsDetailsAtom } from '../../state/profileAtoms';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { ChosenEntries } from './ChosenEntries';

/** What the agent is good at. */
export function SkillsDetails() {
  const translate = useAgentsTranslation();
  // The profile may come without skills; the empty list then makes ChosenEntries show its empty
  // text. Skills already carry a code and a name, so they are passed on unchanged.
  const { agentSkills } = useAtomValue(skillsDetailsAtom);
  return (
    <ChosenEntries
      title={translate('skills')}
      entries={agentSkills ?? []}
      emptyText={translate('skills_empty')}
      editor={Screen.EditSkills}
      testID="skills-details"
    />
  );
}
