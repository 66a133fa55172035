import { IconButton } from '@tessel/button';
import { EditPencilWriteOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { capitalizeFirstLetter } from '@vd/base/utilities/text/letterCase';
import type { LeadLabel } from '@vd/domain/lead/Lead';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LabelChips } from './LabelChips';

interface Props {
  labels?: LeadLabel[];
  onEditPress: () => void;
}

/** The labels of one lead, with a button to change them. */
export const LeadLabels = memo(({ labels = [], onEditPress }: Props) => {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <View style={{ gap: spacing('x1') }}>
      <View style={styles.heading}>
        <Text typography="label/m" role="heading">
          {capitalizeFirstLetter(formatMessage({ id: 'lead.labels' }))}
        </Text>
        <IconButton aria-label={formatMessage({ id: 'lead.labels.edit' })} onPress={onEditPress}>
          <EditPencilWriteOutline />
        </IconButton>
      </View>
      {labels.length > 0 ? (
        <LabelChips labels={labels} />
      ) : (
        <Text typography="body/xxs" color="text/active/secondary">
          {formatMessage({ id: 'lead.labels.empty' })}
        </Text>
      )}
    </View>
  );
});
LeadLabels.displayName = 'LeadLabels';

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
