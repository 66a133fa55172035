import { IconButton } from '@tessel/button';
import { Divider } from '@tessel/divider';
import { Switch } from '@tessel/selection';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { InfoModal } from '@vd/domain/lead/InfoModal';
import { InfoIcon } from '@vd/kit/artwork/status/InfoIcon';
import { FilterNewBadge } from '@vd/kit/FilterNewBadge';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type FieldProps, useField } from './useField';

/** Asks for listings that have something, or for all. */
export const ToggleSelectionField = observer(({ element }: FieldProps) => {
  const { id, title, value, write } = useField(element);
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  const [isExplained, setExplained] = useState(false);
  const { infoIcon, showNewLabel } = element.viewAttributes;
  return (
    <View style={{ gap: spacing('x3') }}>
      <View style={[styles.row, { gap: spacing('x2') }]}>
        <Text typography="label/m" style={styles.title}>
          {title}
        </Text>
        {infoIcon && (
          <IconButton
            aria-label={formatMessage({ id: 'trendwell.about' }, { title })}
            onPress={() => setExplained(true)}
          >
            <InfoIcon />
          </IconButton>
        )}
        {showNewLabel && <FilterNewBadge />}
        <View style={styles.end}>
          <Switch
            style={styles.switch}
            aria-label={title}
            checked={value === true}
            onCheckedChange={() => write(!value)}
          />
        </View>
      </View>
      <Divider />
      {infoIcon && (
        <InfoModal
          visible={isExplained}
          cardTitle={title}
          description={formatMessage({ id: `trendwell.filter.about.${id}` })}
          textAlign="left"
          hideBottomModal={() => setExplained(false)}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 },
  switch: { alignSelf: 'flex-end', paddingHorizontal: 0, paddingVertical: 8 },
  end: { flexGrow: 1, alignItems: 'flex-end' },
});
