/*
 * Lets the agent tick skills from the fetched catalogue and saves the ticked ids to the profile.
 * The selection lives in an atom: the list writes to it, and the count, the warning and the save
 * read from it. The catalogue is fetched when the screen opens, and ProfileLoader stands around
 * the list alone, so the editor and the warning do not depend on it.
 */
import type { Skill } from '@core/services/marketplace-bff';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { Editor } from '../../kit/edit-screen/Editor';
import { getTesselIcon } from '../../kit/getTesselIcon';
import { ProfileLoader } from '../../kit/loading/ProfileLoader';
import { CheckBoxListItemWrapper } from '../../kit/multi-select/CheckBoxListItemWrapper';
import { SearchableMultiSelect } from '../../kit/multi-select/SearchableMultiSelect';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import {
  selectedSkillsIdsAtom,
  skillsAtom,
  skillsLoadingAtom,
  skillsResultAtom,
  triggerFetchSkillsAtom,
  updateSkillsActionAtom,
} from './skillsAtoms';

/**
 * One limit for the hint, the warning and the blocked save, so the three cannot disagree.
 */
const maxSkills = 5;

/** Chooses what the agent is good at. */
export function EditSkills() {
  const translate = useAgentsTranslation();
  const skills = useAtomValue(skillsAtom);
  const isLoading = useAtomValue(skillsLoadingAtom);
  const [selectedIds, select] = useAtom(selectedSkillsIdsAtom);
  const fetchSkills = useSetAtom(triggerFetchSkillsAtom);
  const save = useSetAtom(updateSkillsActionAtom);

  // The setter keeps its identity between renders, so this runs once each time the screen is
  // mounted. A retry makes the same call.
  useEffect(() => {
    fetchSkills(true);
  }, [fetchSkills]);

  // Going over the limit is allowed while choosing; only saving is stopped. With 5 ticked, 5 > 5
  // is false and the save is open; a sixth shows the warning and disables it until one is
  // unticked. Saving also waits while the skills load. The selection is handed to the editor as
  // its draft, and leaving with unsaved ticks asks first, as skills.test.tsx shows.
  return (
    <Editor
      title={translate('skills')}
      save={() => save({ skillIds: selectedIds })}
      draft={selectedIds}
      isSaveDisabled={isLoading || selectedIds.length > maxSkills}
      isContentScrollable={false}
    >
      {selectedIds.length > maxSkills && (
        <Text role="alert" typography="body/s" color="text/error/primary">
          {translate('too_many_selected', { selected: selectedIds.length, max: maxSkills })}
        </Text>
      )}
      <ProfileLoader atom={skillsResultAtom} onRetry={() => fetchSkills(true)}>
        <SkillsList
          skills={skills}
          selectedIds={selectedIds}
          maxItems={maxSkills}
          onSelectionChange={select}
        />
      </ProfileLoader>
    </Editor>
  );
}

interface SkillsListProps {
  skills: Skill[];
  selectedIds: string[];
  /** Only said: whoever shows the list keeps more from being saved. */
  maxItems: number;
  /**
   * Gets ids as strings, the same form as selectedIds.
   */
  onSelectionChange: (ids: string[]) => void;
}

/**
 * The catalogue's ids become strings because selectedIds holds strings: without String, an id 10
 * would not equal the selected '10'. Each id doubles as the checkbox value, so what comes back
 * from a change can be saved without looking the skill up again.
 */
function SkillsList({ skills, selectedIds, maxItems, onSelectionChange }: SkillsListProps) {
  const { spacing } = useTessel();
  const translate = useAgentsTranslation();
  return (
    <SearchableMultiSelect style={{ gap: spacing('x4') }}>
      <SearchableMultiSelect.Helper.Hint hint={translate('select_up_to', { max: maxItems })} />
      <SearchableMultiSelect.List>
        <CheckBoxListItemWrapper
          items={skills.map(({ id, code, name }) => ({
            id: String(id),
            value: String(id),
            name,
            icon: getTesselIcon(code),
          }))}
          checkboxConfig={{ defaultValues: selectedIds, onChange: onSelectionChange }}
        />
      </SearchableMultiSelect.List>
    </SearchableMultiSelect>
  );
}
