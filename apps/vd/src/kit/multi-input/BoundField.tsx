import { SelectField } from '@tessel/select-field';
import { getMaxTitle, getMinMaxText, getMinTitle, getMinValue } from '@vd/kit/range-values';
import {
  addDefaultValue,
  DEFAULT_PARENT_CODE,
  MultiInputBottomSheet,
  processRangeValue,
} from '@vd/kit/selection-list';
import { injectViewId } from '@vd/kit/test-ids';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { boundOf, type RangeModel } from './RangeModel';

interface BoundFieldProps {
  id: string;
  isMax: boolean;
  title?: string;
  subtitle?: string;
  viewModel: RangeModel;
  listingType: string;
  hasError: boolean;
  /** Given nothing for no limit. */
  onChoose: (code?: string) => void;
}

/** One end of a range. */
export const BoundField = observer(
  ({ id, isMax, title, subtitle, viewModel, listingType, hasError, onChoose }: BoundFieldProps) => {
    const [isOpen, setOpen] = useState(false);
    const { formatMessage } = useLocalize();
    const unset = formatMessage({ id: getMinMaxText(id) });
    const name = isMax
      ? getMaxTitle(formatMessage, title, subtitle ?? 'kit.maximum')
      : getMinTitle(formatMessage, title, subtitle ?? 'kit.minimum');
    const value = getMinValue(boundOf(viewModel, id), id.endsWith('Year'));

    const market = viewModel.getDefaultValue('market');
    const options = viewModel
      .getValueSet({
        formatMessage,
        id,
        propertyGroupType: typeof market === 'string' ? market : 'residential',
        listingType,
      })
      .filter(({ code }) => code !== DEFAULT_PARENT_CODE);

    return (
      <>
        <SelectField error={hasError} style={{ flex: 1 }}>
          <SelectField.TitleLayout>
            <SelectField.TitleLayout.Title>{name}</SelectField.TitleLayout.Title>
          </SelectField.TitleLayout>
          <SelectField.InputLayout onPress={() => setOpen(true)} {...injectViewId(id)}>
            <SelectField.InputLayout.Content
              value={value ? String(value) : ''}
              placeholder={unset}
            />
            <SelectField.InputLayout.IconArrow />
          </SelectField.InputLayout>
        </SelectField>
        <MultiInputBottomSheet
          fieldId={id}
          title={name}
          visibility={isOpen}
          options={addDefaultValue(options, unset)}
          viewModel={viewModel}
          onPressItem={({ code }) => {
            onChoose(processRangeValue(code));
            setOpen(false);
          }}
          onHideRequest={() => setOpen(false)}
        />
      </>
    );
  },
);
BoundField.displayName = 'BoundField';
