import { useLocalize } from '@vd/base/locale/useLocalize';
import { addDefaultValue, processRangeValue } from '@vd/kit/selection-list/options';
import { SelectionListModal } from '@vd/kit/selection-list/SelectionListModal';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { FieldRow } from './FieldRow';
import { type FieldProps, useField } from './useField';

/** How far around the chosen place to look. */
export const DistanceSelectionField = observer(({ element }: FieldProps) => {
  const { id, title, viewModel, value, options, write } = useField(element);
  const { formatMessage } = useLocalize();
  const { height } = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  const usual = formatMessage({ id: 'common.1.km.12.min' });
  const distances = addDefaultValue(options, usual);
  const chosen = distances.find(({ code }) => code === value);
  return (
    <>
      <FieldRow
        id={`${id}-distance-selection-button`}
        title={title}
        displayValue={chosen?.description ?? usual}
        onPress={() => setOpen(true)}
      />
      <SelectionListModal
        fieldId={id}
        visibility={isOpen}
        title={title}
        options={distances}
        viewModel={viewModel}
        containerStyle={{ height: height / 4 }}
        onPressItem={({ code }) => {
          write(processRangeValue(code));
          setOpen(false);
        }}
        onHideRequest={() => setOpen(false)}
      />
    </>
  );
});
