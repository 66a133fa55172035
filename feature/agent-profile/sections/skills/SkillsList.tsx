/*
 * Renders a catalogue of skills as checkboxes under a hint that tells how many may be chosen. It
 * keeps no selection of its own: ticked ids come in as selectedIds and changes go out through
 * onSelectionChange.
 */
import type { Skill } from '@core/services/marketplace-bff';
import { useTessel } from '@tessel/theme';
import { getTesselIcon } from '../../kit/getTesselIcon';
import { CheckBoxListItemWrapper, SearchableMultiSelect } from '../../kit/multi-select';
import { useAgentsTranslation } from '../../useAgentsTranslation';

interface Props {
  skills: Skill[];
  selectedIds: string[];
  /** Only said: whoever shows the list keeps more from being saved. */
  maxItems: number;
  onSelectionChange: (ids: string[]) => void;
}

/**
 * Ids are made strings on the way in, so a skill with id 7 is matched by '7' in selectedIds, and
 * callers get strings back. Ticking beyond maxItems is not prevented here.
 */
export function SkillsList({ skills, selectedIds, maxItems, onSelectionChange }: Props) {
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
