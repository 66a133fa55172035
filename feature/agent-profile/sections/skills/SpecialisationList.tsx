/*
 * Renders the services as checkboxes and reports changes to its owner, which keeps the selection.
 */
import type { Specialization } from '@core/services/marketplace-bff';
import { getTesselIcon } from '../../kit/getTesselIcon';
import { CheckBoxListItemWrapper } from '../../kit/multi-select';

interface Props {
  items?: Specialization[];
  selectedIds: string[];
  onSelectionChange: (ids: string[]) => void;
}

/**
 * Missing items render nothing, an empty array an empty list. String ids keep the rows comparable
 * with selectedIds.
 */
export const SpecialisationList = ({ items, selectedIds, onSelectionChange }: Props) =>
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
