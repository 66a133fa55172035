import { RadioGroup } from '@tessel/selection';
import { TextField } from '@tessel/text-field';
import { useLocalize } from '@vd/base/locale/useLocalize';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import { ExpandableField } from '@vd/kit/ExpandableField';
import { getRangeValue, getYearRangeValue } from '@vd/kit/rangeTexts';
import type { Option } from '@vd/kit/selection-list/options';
import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { boundOf } from '../components/MultiInputWithModal';
import { MultiChips, MultiChipsSingleSelect } from './Chips';
import { MultiInput } from './MultiInput';
import { type FieldProps, useField } from './useField';

const expandable = (Field: ComponentType<FieldProps>) =>
  observer(({ element }: FieldProps) => {
    const { title, options, codes } = useField(element);
    const { formatMessage } = useLocalize();
    return (
      <ExpandableField
        title={title}
        summary={summaryOf(options, codes, formatMessage)}
        showNewLabel={element.viewAttributes.showNewLabel}
      >
        <Field element={element} />
      </ExpandableField>
    );
  });

const Radios = observer(({ element }: FieldProps) => {
  const { options, codes, write } = useField(element);
  return (
    <RadioGroup value={codes[0] ?? ''} onValueChange={write} labelFirst={false}>
      {options.map(({ code, description }) => (
        <RadioGroup.Radio key={code} value={code}>
          <RadioGroup.Radio.Label>{description}</RadioGroup.Radio.Label>
        </RadioGroup.Radio>
      ))}
    </RadioGroup>
  );
});

export const ExpandableMultiChips = expandable(MultiChips);
export const ExpandableMultiChipsSingleSelect = expandable(MultiChipsSingleSelect);
export const ExpandableRadio = expandable(Radios);

/** Its ends stand in the header. */
export const ExpandableMultiInputField = observer(({ element }: FieldProps) => {
  const { title, viewModel } = useField(element);
  const { formatMessage } = useLocalize();
  const [min, max] = element.attributeId.map((id) => boundOf(viewModel, id));
  const isYear = element.attributeId[0]?.endsWith('Year');
  const range = isYear
    ? getYearRangeValue(formatMessage, min, max)
    : getRangeValue(formatMessage, undefined, undefined, min, max);
  return (
    <ExpandableField
      title={title}
      summary={min || max ? range : ''}
      showNewLabel={element.viewAttributes.showNewLabel}
    >
      <MultiInput element={element} />
    </ExpandableField>
  );
});

/** Free words that a listing must hold. */
export const ExpandableMultilineTextInput = observer(({ element }: FieldProps) => {
  const { title, codes, write } = useField(element);
  const text = codes[0] ?? '';
  return (
    <ExpandableField title={title} summary={text}>
      <TextField>
        <TextField.InputLayout>
          <TextField.InputLayout.Input
            multiline
            aria-label={title}
            value={text}
            onChangeText={(typed) => write(typed || undefined)}
          />
        </TextField.InputLayout>
      </TextField>
    </ExpandableField>
  );
});

/** The one chosen option, or how many there are. */
export function summaryOf(
  options: readonly Option[],
  codes: readonly string[],
  formatMessage: FormatMessage,
) {
  const chosen = options.filter(({ code }) => codes.includes(code));
  return chosen.length > 1
    ? formatMessage(
        { id: 'trendwell.expandable_multi_chips.fields_selected' },
        { count: chosen.length },
      )
    : (chosen[0]?.description ?? '');
}
