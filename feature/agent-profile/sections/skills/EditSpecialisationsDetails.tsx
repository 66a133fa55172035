/*
 * Lets the agent tick the services on offer and saves their ids. The ticks are kept in an atom
 * rather than in the component, so they outlive the screen and are there when the agent returns. A
 * successful save clears them, after which the profile decides again what is ticked.
 */
import type { Specialization } from '@core/services/marketplace-bff';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { Editor } from '../../kit/edit-screen/Editor';
import { getTesselIcon } from '../../kit/getTesselIcon';
import { ProfileLoader } from '../../kit/loading/ProfileLoader';
import { CheckBoxListItemWrapper } from '../../kit/multi-select/CheckBoxListItemWrapper';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import {
  selectedSpecialisationIdsAtom,
  specialisationsAtom,
  specialisationsLoadingAtom,
  specialisationsResultAtom,
  triggerFetchSpecialisationsAtom,
  updateSpecializationsActionAtom,
} from './specialisationsAtoms';

/** Chooses which services the agent offers. */
export function EditSpecialisationsDetails() {
  const translate = useAgentsTranslation();
  const specialisations = useAtomValue(specialisationsAtom);
  const isLoading = useAtomValue(specialisationsLoadingAtom);
  const [selectedIds, select] = useAtom(selectedSpecialisationIdsAtom);
  const fetchSpecialisations = useSetAtom(triggerFetchSpecialisationsAtom);
  const save = useSetAtom(updateSpecializationsActionAtom);

  // Fetches on mount; the setter is stable, so later renders do not fetch again.
  useEffect(() => {
    fetchSpecialisations(true);
  }, [fetchSpecialisations]);

  const onSave = async () => {
    const outcome = await save({ specializationIds: selectedIds });
    // Null drops the agent's own choice. Without this the old ticks would go on hiding the
    // profile, even after it changed elsewhere. After a failure they stay, so the agent can try
    // again.
    if (outcome?.status === 'success') select(null);
    // The editor needs the outcome as well, so it is passed on whatever it was.
    return outcome;
  };

  // No draft is given here, unlike in EditSkills: ticks that are not saved wait in the atom, and
  // going back does not ask about them.
  return (
    <Editor title={translate('specialisations')} save={onSave} isSaveDisabled={isLoading}>
      <ProfileLoader atom={specialisationsResultAtom} onRetry={() => fetchSpecialisations(true)}>
        <SpecialisationList
          items={specialisations}
          selectedIds={selectedIds}
          onSelectionChange={select}
        />
      </ProfileLoader>
    </Editor>
  );
}

interface SpecialisationListProps {
  /**
   * Undefined as long as there is no catalogue to show.
   */
  items?: Specialization[];
  selectedIds: string[];
  onSelectionChange: (ids: string[]) => void;
}

/**
 * Without items nothing is rendered, while an empty array still renders a list with no rows. Ids
 * are turned into strings to match selectedIds, and the description serves as the visible name.
 */
const SpecialisationList = ({ items, selectedIds, onSelectionChange }: SpecialisationListProps) =>
  items && (
    <CheckBoxListItemWrapper
      items={items.map(({ id, code, description }) => ({
        id: String(id),
        value: String(id),
        name: description,
        icon: getTesselIcon(code),
      }))}
      checkboxConfig={{ defaultValues: selectedIds, onChange: onSelectionChange }}
    />
  );
