import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { isRangeInputValid } from '@vd/kit/range-values';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BoundField } from './BoundField';
import { boundOf, type RangeModel } from './RangeModel';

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
          <Text typography="caption/xs" color="text/error/primary" aria-live="polite">
            {error}
          </Text>
        )}
      </View>
    );
  },
);
MultiInputWithModal.displayName = 'MultiInputWithModal';

const styles = StyleSheet.create({ ends: { flexDirection: 'row' } });
