import { ChipRow, ExpandableField } from '@vd/kit/filter-fields';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { canvasserStoreOf } from '../store/CanvasserStore';
import type { CanvasserFilterDefinition } from './filterConfig';
import { changeFilterValue, type FilterValue, readFilterValue } from './filterValues';
import { getDisplayValue } from './getDisplayValue';
import { RangeInputFilter } from './RangeInputFilter';
import { SearchFilter } from './SearchFilter';

interface Props {
  definition: CanvasserFilterDefinition;
}

/** A criterion below its name, with the control that suits it. */
export const FilterSection = observer(({ definition }: Props) => {
  const { id, title, control, isExpanded, options = [], optionText, chipConfig } = definition;
  const canvasser = canvasserStoreOf(useStore());
  const { formatMessage } = useLocalize();
  const value = readFilterValue(canvasser.filters, id);
  const change = (next: FilterValue) =>
    canvasser.setFilters(changeFilterValue(canvasser.filters, id, next));

  const all = formatMessage({ id: 'common.all' });
  const nameOf = (option: string) =>
    option && optionText ? formatMessage({ id: optionText }, { value: option }) : option || all;
  const summary =
    optionText && typeof value === 'string' ? nameOf(value) : getDisplayValue(id, value, all);

  const press = (option: string) => {
    if (!chipConfig?.multiSelect || typeof value === 'string') return change(option);
    change(value.includes(option) ? value.filter((one) => one !== option) : [...value, option]);
  };

  const name = formatMessage({ id: title });
  return (
    <ExpandableField title={name} summary={summary} isExpand={isExpanded}>
      {control === 'chips' && (
        <ChipRow
          options={options.map((code) => ({ code, description: nameOf(code) }))}
          codes={typeof value === 'string' ? [value] : value}
          onPress={press}
        />
      )}
      {control === 'place' && <SearchFilter />}
      {control === 'range' && (
        <RangeInputFilter
          title={name}
          value={String(value)}
          onValueChange={change}
          pattern={definition.validation?.pattern}
        />
      )}
    </ExpandableField>
  );
});
FilterSection.displayName = 'FilterSection';
