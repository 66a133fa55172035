import { ResultLoader } from '@core/result-ui';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { Editor } from '../../kit/edit-screen/Editor';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { SpecialisationList } from './SpecialisationList';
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

  useEffect(() => {
    fetchSpecialisations(true);
  }, [fetchSpecialisations]);

  const onSave = async () => {
    const outcome = await save({ specializationIds: selectedIds });
    if (outcome?.status === 'success') select(null);
    return outcome;
  };

  return (
    <Editor title={translate('specialisations')} save={onSave} isSaveDisabled={isLoading}>
      <ResultLoader atom={specialisationsResultAtom} onRetry={() => fetchSpecialisations(true)}>
        <SpecialisationList
          items={specialisations}
          selectedIds={selectedIds}
          onSelectionChange={select}
        />
      </ResultLoader>
    </Editor>
  );
}
