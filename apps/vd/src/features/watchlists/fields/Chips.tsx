import { ChipRow } from '@vd/kit/ChipRow';
import { observer } from 'mobx-react-lite';
import { chooseChip } from './chooseChip';
import { type FieldProps, useField } from './useField';

/** Any number of options can be chosen. */
export const MultiChips = observer(({ element }: FieldProps) => {
  const { options, codes, write } = useField(element);
  const { defaultValue } = element.viewAttributes;
  const initial = Array.isArray(defaultValue) ? defaultValue : undefined;
  return (
    <ChipRow
      options={options}
      codes={codes}
      onPress={(code) => {
        const next = chooseChip(options, codes, code, initial);
        write(next.length > 0 ? [...next] : undefined);
      }}
    />
  );
});

/** One option is chosen at a time. */
export const MultiChipsSingleSelect = observer(({ element }: FieldProps) => {
  const { options, codes, write } = useField(element);
  return <ChipRow options={options} codes={codes.slice(0, 1)} onPress={write} />;
});
