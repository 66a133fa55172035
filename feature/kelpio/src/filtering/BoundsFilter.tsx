import type { BottomSheetHandle } from '@tessel/bottom-sheet';
import { SelectField } from '@tessel/select-field';
import { RadioGroup } from '@tessel/selection';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFormatters } from '../useFormatters';
import { useTexts } from '../useTexts';
import { LAND_AREA_OPTIONS, PRICE_OPTIONS } from '../vocabulary/constants';
import type { ControlProps } from './FilterSection';

interface BoundProps {
  title: string;
  /** A decimal text, empty where there is no bound. */
  value: string;
  options: number[];
  format: (bound: number) => string;
  onChange: (value: string) => void;
}

function Bound({ title, value, options, format, onChange }: BoundProps) {
  const sheet = useRef<BottomSheetHandle>(null);
  const t = useTexts();
  const { bottom } = useSafeAreaInsets();
  const none = t('filters.bounds.none');
  const choose = (bound: string) => {
    onChange(bound);
    sheet.current?.close();
  };
  return (
    <SelectField
      ref={sheet}
      headerTitle={title}
      snapHeight="60%"
      style={styles.field}
      renderContent={
        <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
          <RadioGroup value={value} onValueChange={choose}>
            {['', ...options.map(String)].map((bound) => (
              <RadioGroup.Radio key={bound} value={bound}>
                <RadioGroup.Radio.Label>
                  {bound ? format(Number(bound)) : none}
                </RadioGroup.Radio.Label>
              </RadioGroup.Radio>
            ))}
          </RadioGroup>
        </ScrollView>
      }
    >
      <SelectField.TitleLayout>
        <SelectField.TitleLayout.Title>{title}</SelectField.TitleLayout.Title>
      </SelectField.TitleLayout>
      <SelectField.InputLayout aria-label={title} onPress={() => sheet.current?.open()}>
        <SelectField.InputLayout.Content
          value={value && format(Number(value))}
          placeholder={none}
        />
        <SelectField.InputLayout.IconArrow />
      </SelectField.InputLayout>
    </SelectField>
  );
}

export const isReversed = (min: string, max: string) => !!min && !!max && Number(min) > Number(max);

interface Props extends Pick<BoundProps, 'options' | 'format'> {
  min: string;
  max: string;
  onChange: (bounds: { min?: string; max?: string }) => void;
}

/** From and up to an amount. */
function BoundsFilter({ min, max, onChange, ...bound }: Props) {
  const { spacing } = useTessel();
  const t = useTexts();
  return (
    <View style={{ gap: spacing('x2') }}>
      <View style={[styles.row, { gap: spacing('x3') }]}>
        <Bound
          {...bound}
          title={t('filters.bounds.min')}
          value={min}
          onChange={(value) => onChange({ min: value })}
        />
        <Bound
          {...bound}
          title={t('filters.bounds.max')}
          value={max}
          onChange={(value) => onChange({ max: value })}
        />
      </View>
      {isReversed(min, max) && (
        <Text typography="body/xs" color="text/error/primary" role="alert">
          {t('filters.bounds.error')}
        </Text>
      )}
    </View>
  );
}

export const PriceFilter = ({
  filters,
  onChange,
}: ControlProps<{ priceMin: string; priceMax: string }>) => (
  <BoundsFilter
    min={filters.priceMin}
    max={filters.priceMax}
    options={PRICE_OPTIONS}
    format={useFormatters().formatCurrency}
    onChange={({ min = filters.priceMin, max = filters.priceMax }) =>
      onChange({ priceMin: min, priceMax: max })
    }
  />
);

export const LandAreaFilter = ({
  filters,
  onChange,
}: ControlProps<{ landAreaMin: string; landAreaMax: string }>) => (
  <BoundsFilter
    min={filters.landAreaMin}
    max={filters.landAreaMax}
    options={LAND_AREA_OPTIONS}
    format={useFormatters().formatArea}
    onChange={({ min = filters.landAreaMin, max = filters.landAreaMax }) =>
      onChange({ landAreaMin: min, landAreaMax: max })
    }
  />
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, field: { flex: 1 } });
