import { Icon } from '@tessel/icon';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { StyleSheet } from 'react-native';
import type { VerifiedListingStatus } from '../status/VerifiedListingStatus';
import { vlStatusInfoConfig } from '../status/vlStatusInfoConfig';
import { VL_AUTOMATION_IDS } from '../VL_AUTOMATION_IDS';

interface Props {
  status: VerifiedListingStatus;
  label: string;
  text: string;
}

export function StatusBadge({ status, label, text }: Props) {
  const { spacing } = useTessel();
  const { type, icon } = vlStatusInfoConfig[status];
  return (
    <>
      <Text typography="label/s">{label}</Text>
      <Surface
        {...injectViewId(VL_AUTOMATION_IDS.BADGE)}
        backgroundColor={`fill/${type}/secondary`}
        borderRadius="small"
        style={[styles.box, { gap: spacing('x1'), padding: spacing('x2') }]}
      >
        <Icon icon={icon} color={`icon/${type}/primary`} width={16} height={16} />
        <Text
          typography="caption/xs"
          color={`text/${type}/primary`}
          testID={VL_AUTOMATION_IDS.BADGE_TEXT}
          style={styles.text}
        >
          {text}
        </Text>
      </Surface>
    </>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  text: { flexShrink: 1 },
});
