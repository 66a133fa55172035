import { type RouteProp, useRoute } from '@react-navigation/native';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { regions } from '../../areas/regions';
import { Editor } from '../../kit/edit-screen/Editor';
import { ProfileLoader } from '../../kit/loading/ProfileLoader';
import { CheckBoxListItemWrapper } from '../../kit/multi-select/CheckBoxListItemWrapper';
import type { MultiSelectItem } from '../../kit/multi-select/MultiSelectItem';
import { SearchableMultiSelect } from '../../kit/multi-select/SearchableMultiSelect';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { LevelCode } from './LevelCode';
import {
  estatesAtom,
  estatesResultAtom,
  fetchEstatesAtom,
  selectedOperateIdsAtomFamily,
  updateHdbEstatesActionAtom,
  updateRegionsActionAtom,
} from './operatesInAtoms';

/** The areas to choose from whose codes are the same everywhere. The service lists the HDB estates. */
const locationListConfig = {
  values: { [LevelCode.Regions]: regions.map(({ code, name }) => ({ id: code, name })) },
};

/** Chooses the regions, or the HDB estates, in which the agent works. */
export function EditOperatesIn() {
  const { levelCode = LevelCode.Regions } =
    useRoute<RouteProp<{ areas?: { levelCode?: LevelCode } }>>().params ?? {};
  const isRegions = levelCode === LevelCode.Regions;
  const translate = useAgentsTranslation();
  const [selectedIds, select] = useAtom(selectedOperateIdsAtomFamily(levelCode));
  const saveRegions = useSetAtom(updateRegionsActionAtom);
  const saveHdbEstates = useSetAtom(updateHdbEstatesActionAtom);

  return (
    <Editor
      title={translate(isRegions ? 'operates_in_regions' : 'operates_in_hdb_estates')}
      save={() =>
        isRegions
          ? saveRegions({ regionCodes: selectedIds })
          : saveHdbEstates({ hdbEstatesCodes: selectedIds })
      }
      draft={selectedIds}
      isContentScrollable={false}
    >
      {isRegions ? (
        <SelectableOperatesIn
          items={locationListConfig.values[levelCode].map((area) => ({ ...area, value: area.id }))}
          selectedIds={selectedIds}
          onSelectionChange={select}
        />
      ) : (
        <HdbEstates selectedIds={selectedIds} onSelectionChange={select} />
      )}
    </Editor>
  );
}

function HdbEstates(selection: Omit<SelectableOperatesInProps, 'items'>) {
  const estates = useAtomValue(estatesAtom);
  const fetchEstates = useSetAtom(fetchEstatesAtom);
  useEffect(() => {
    fetchEstates(true);
  }, [fetchEstates]);

  return (
    <ProfileLoader atom={estatesResultAtom} onRetry={() => fetchEstates(true)}>
      <SelectableOperatesIn
        {...selection}
        items={estates.map(({ code, description }) => ({
          id: code,
          value: code,
          name: description,
        }))}
      />
    </ProfileLoader>
  );
}

interface SelectableOperatesInProps {
  items: MultiSelectItem[];
  selectedIds?: string[];
  onSelectionChange: (ids: string[]) => void;
}

/** Areas to tick. */
const SelectableOperatesIn = ({
  items,
  selectedIds = [],
  onSelectionChange,
}: SelectableOperatesInProps) => (
  <SearchableMultiSelect>
    <SearchableMultiSelect.List>
      <CheckBoxListItemWrapper
        items={items}
        checkboxConfig={{ defaultValues: selectedIds, onChange: onSelectionChange }}
      />
    </SearchableMultiSelect.List>
  </SearchableMultiSelect>
);
