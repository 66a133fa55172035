import { Text } from '@tessel/text';
import { TextField } from '@tessel/text-field';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { ChipRow } from '@vd/kit/ChipRow';
import { ExpandableField } from '@vd/kit/ExpandableField';
import { isRangeInputValid } from '@vd/kit/rangeInput';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { CanvasserFilterValues } from '../store/CanvasserFilterValues';
import { canvasserStoreOf } from '../store/CanvasserStore';
import { carriedStatus, mopPeriod, ssdPeriod } from '../store/periods';
import type { CanvasserFilterDefinition, FilterId } from './filterConfig';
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

interface RangeInputFilterProps {
  title: string;
  /** Both ends with "-" between them. */
  value: string;
  onValueChange: (value: string) => void;
  /** What may be typed at either end. */
  pattern?: RegExp;
}

/** A range whose ends are typed. It says when they are the wrong way round. */
function RangeInputFilter({
  title,
  value,
  onValueChange,
  pattern = /^\d*$/,
}: RangeInputFilterProps) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const [from = '', to = ''] = value.split('-');
  const isValid = isRangeInputValid(from, to);

  const fieldOf = (text: string, name: string, join: (typed: string) => string) => (
    <TextField error={!isValid} style={styles.end}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>{name}</TextField.TitleLayout.Title>
      </TextField.TitleLayout>
      <TextField.InputLayout>
        <TextField.InputLayout.Input
          aria-label={`${title}, ${name}`}
          keyboardType="number-pad"
          value={text}
          onChangeText={(typed) => {
            if (pattern.test(typed)) onValueChange(join(typed));
          }}
        />
      </TextField.InputLayout>
    </TextField>
  );

  return (
    <View style={{ gap: spacing('x2') }}>
      <View style={[styles.ends, { gap: spacing('x3') }]}>
        {fieldOf(from, formatMessage({ id: 'kit.minimum' }), (typed) => `${typed}-${to}`)}
        {fieldOf(to, formatMessage({ id: 'kit.maximum' }), (typed) => `${from}-${typed}`)}
      </View>
      {!isValid && (
        <Text typography="caption/xs" color="text/error/primary" role="alert">
          {formatMessage({ id: 'kit.range_error' })}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ ends: { flexDirection: 'row' }, end: { flex: 1 } });

/** Criteria that are no narrower for being empty. */
const blank: readonly FilterId[] = ['property_type', 'location', 'ssd_status', 'mop_status'];

function formatValueForDisplay(text: string) {
  const amount = Number(text);
  if (amount >= 1_000_000) return `${(amount / 1_000_000).toFixed(1)}M`;
  return amount >= 1000 ? `${Math.round(amount / 1000)}k` : text;
}

function rangeText(value: string, joint: string, write: (bound: string) => string) {
  const [from = '', to = ''] = value.split('-').map((bound) => write(bound.trim()));
  return from || to ? `${from || '0'}${joint}${to || '∞'}` : '';
}

/** What is chosen, in a few words; `all` when nothing is. */
export function getDisplayValue(id: FilterId, value: FilterValue, all: string) {
  if (typeof value !== 'string') return value.join(', ') || all;
  if (id === 'valuationRange') return rangeText(value, ' - ', formatValueForDisplay) || all;
  if (id === 'sizeRange') {
    const range = rangeText(value, '-', String);
    return range ? `${range} sqft` : all;
  }
  return value || (blank.includes(id) ? '' : all);
}

export type FilterValue = string | readonly string[];

const ranges: Partial<Record<FilterId, readonly [from: BoundId, to: BoundId]>> = {
  valuationRange: ['valuationFrom', 'valuationTo'],
  sizeRange: ['sizeSqftFrom', 'sizeSqftTo'],
};
type BoundId = 'valuationFrom' | 'valuationTo' | 'sizeSqftFrom' | 'sizeSqftTo';

/** A range reads "300000-500000", of which either end may be missing. */
export function readFilterValue(values: CanvasserFilterValues, id: FilterId): FilterValue {
  const bounds = ranges[id];
  if (!bounds) return values[id as keyof CanvasserFilterValues];
  const [from, to] = bounds.map((bound) => values[bound]);
  return from || to ? `${from}-${to}` : '';
}

export function changeFilterValue(
  values: CanvasserFilterValues,
  id: FilterId,
  value: FilterValue,
): CanvasserFilterValues {
  if (id === 'property_type') return withPropertyType(values, String(value));
  const bounds = ranges[id];
  if (!bounds) return { ...values, [id]: value };
  const [from = '', to = ''] = String(value).split('-');
  return { ...values, [bounds[0]]: from, [bounds[1]]: to };
}

/** The owner of a flat waits for something else than other owners; the time left stays chosen. */
function withPropertyType(values: CanvasserFilterValues, type: string): CanvasserFilterValues {
  const changed = { ...values, property_type: type };
  const [isFlat, wasFlat] = [type === 'HDB', values.property_type === 'HDB'];
  if (isFlat === wasFlat) return changed;
  return isFlat
    ? {
        ...changed,
        // All flats are leasehold.
        leaseType: '',
        mop_status: carriedStatus(values.ssd_status, ssdPeriod, mopPeriod),
      }
    : { ...changed, ssd_status: carriedStatus(values.mop_status, mopPeriod, ssdPeriod) };
}
