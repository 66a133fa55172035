import { ResultLoader } from '@core/result-ui';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { Editor } from '../../kit/edit-screen/Editor';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { SkillsList } from './SkillsList';
import {
  selectedSkillsIdsAtom,
  skillsAtom,
  skillsLoadingAtom,
  skillsResultAtom,
  triggerFetchSkillsAtom,
  updateSkillsActionAtom,
} from './skillsAtoms';

const maxSkills = 5;

/** Chooses what the agent is good at. */
export function EditSkills() {
  const translate = useAgentsTranslation();
  const skills = useAtomValue(skillsAtom);
  const isLoading = useAtomValue(skillsLoadingAtom);
  const [selectedIds, select] = useAtom(selectedSkillsIdsAtom);
  const fetchSkills = useSetAtom(triggerFetchSkillsAtom);
  const save = useSetAtom(updateSkillsActionAtom);

  useEffect(() => {
    fetchSkills(true);
  }, [fetchSkills]);

  return (
    <Editor
      title={translate('skills')}
      save={() => save({ skillIds: selectedIds })}
      isSaveDisabled={isLoading || selectedIds.length > maxSkills}
      isContentScrollable={false}
    >
      <ResultLoader atom={skillsResultAtom} onRetry={() => fetchSkills(true)}>
        <SkillsList
          skills={skills}
          selectedIds={selectedIds}
          maxItems={maxSkills}
          onSelectionChange={select}
        />
      </ResultLoader>
    </Editor>
  );
}
