import { SelectField } from '@tessel/select-field';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import { injectViewId } from '@vd/kit/injectViewId';
import { isRangeInputValid } from '@vd/kit/rangeInput';
import {
  type Bound,
  getMaxTitle,
  getMinMaxText,
  getMinTitle,
  getMinValue,
} from '@vd/kit/rangeTexts';
import {
  addDefaultValue,
  DEFAULT_PARENT_CODE,
  type Option,
  processRangeValue,
} from '@vd/kit/selection-list/options';
import { SelectionListModal as MultiInputBottomSheet } from '@vd/kit/selection-list/SelectionListModal';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface MultiInputWithModalProps {
  /** The ids of the lowest and the highest value. */
  attributeId: readonly string[];
  title?: string;
  /** The keys of their titles. */
  subtitle?: readonly string[];
  viewModel: RangeModel;
  listingType: string;
  error?: string;
  setError: (error?: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** A range whose two ends are chosen from lists. It says when they are the wrong way round. */
export const MultiInputWithModal = observer(
  ({
    attributeId: [minId = '', maxId = ''],
    title,
    subtitle = [],
    viewModel,
    listingType,
    error,
    setError,
    style,
  }: MultiInputWithModalProps) => {
    const { spacing } = useTessel();
    const { formatMessage } = useLocalize();

    const keep = (id: string, code?: string) => {
      viewModel.updateValue(code, id);
      const endOf = (end: string) => (end === id ? code : boundOf(viewModel, end));
      const failure = isRangeInputValid(endOf(minId), endOf(maxId))
        ? undefined
        : formatMessage({ id: 'kit.range_error' });
      setError(failure);
      viewModel.registerError({ listingType, id: minId, error: failure });
    };

    return (
      <View style={[{ gap: spacing('x2') }, style]}>
        <View style={[styles.ends, { gap: spacing('x3') }]}>
          {[minId, maxId].map((id, index) => (
            <BoundField
              key={id}
              id={id}
              isMax={index === 1}
              title={title}
              subtitle={subtitle[index]}
              viewModel={viewModel}
              listingType={listingType}
              hasError={!!error}
              onChoose={(code) => keep(id, code)}
            />
          ))}
        </View>
        {!!error && (
          <Text typography="caption/xs" color="text/error/primary" role="alert">
            {error}
          </Text>
        )}
      </View>
    );
  },
);
MultiInputWithModal.displayName = 'MultiInputWithModal';

const styles = StyleSheet.create({ ends: { flexDirection: 'row' } });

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
const BoundField = observer(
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

/** The criteria that the ends of a range belong to. */
export interface RangeModel {
  getDefaultValue: (id: string) => unknown;
  updateValue: (value: string | undefined, id: string) => void;
  getValueSet: (request: {
    formatMessage: FormatMessage;
    id: string;
    propertyGroupType: string;
    listingType: string;
  }) => readonly Option[];
  registerError: (report: { listingType: string; id: string; error?: string }) => void;
}

export function boundOf(model: RangeModel, id: string): Bound {
  const value = model.getDefaultValue(id);
  return typeof value === 'string' || typeof value === 'number' ? value : undefined;
}
