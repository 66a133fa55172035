import { Icon } from '@tessel/icon';
import {
  CheckRadioCircleCheckboxCheckCheckmarkConfirmFill,
  ErrorWarningAlertFill,
  type TesselIcon,
} from '@tessel/icons';
import { Spinner } from '@tessel/spinner';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { shrinking } from '@tessel/text/shrinking';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { MediaUploadCardStatus } from '../../../data/media/codes';
import type { UploadCardState } from './uploadCardStates';

export interface MediaUploadCardProps extends UploadCardState {
  heading: string;
  icon?: TesselIcon;
  onClick: () => void;
  isDisabled?: boolean;
  testID?: string;
}

/** How a section of the gallery stands, and the way to add media to it. */
export function MediaUploadCard({
  heading,
  subHeading,
  status,
  icon,
  onClick,
  isDisabled = false,
  testID,
}: MediaUploadCardProps) {
  const { spacing } = useTessel();
  const lines = typeof subHeading === 'string' ? [{ text: subHeading, status }] : subHeading;
  return (
    <Surface.Pressable
      accessibilityRole="button"
      onPress={onClick}
      disabled={isDisabled}
      backgroundColor={isDisabled ? 'fill/neutral/primary' : 'fill/neutral/secondary'}
      borderRadius="medium"
      elevation="soft/down/small"
      testID={testID}
      style={({ pressed }) => [
        styles.card,
        { padding: spacing('x4'), gap: spacing('x2') },
        pressed && styles.pressed,
      ]}
    >
      {icon && <Icon icon={icon} />}
      <Text typography="label/s" testID={testID && `${testID}-heading`}>
        {heading}
      </Text>
      {lines.map((line) => (
        <StatusLine
          key={line.text}
          {...line}
          numberOfLines={lines.length > 1 ? 1 : 2}
          testID={testID && `${testID}-sub-heading`}
        />
      ))}
    </Surface.Pressable>
  );
}

const looks = {
  [MediaUploadCardStatus.Idle]: { color: 'text/active/secondary' },
  [MediaUploadCardStatus.Loading]: { color: 'text/active/primary' },
  [MediaUploadCardStatus.Success]: {
    color: 'text/success/primary',
    icon: CheckRadioCircleCheckboxCheckCheckmarkConfirmFill,
    iconColor: 'icon/success/primary',
  },
  [MediaUploadCardStatus.Error]: {
    color: 'text/error/primary',
    icon: ErrorWarningAlertFill,
    iconColor: 'icon/error/primary',
  },
} as const;

interface StatusLineProps {
  text: string;
  status: MediaUploadCardStatus;
  numberOfLines: number;
  testID?: string;
}

function StatusLine({ text, status, numberOfLines, testID }: StatusLineProps) {
  const { spacing } = useTessel();
  const look = looks[status];
  return (
    <View style={[styles.line, { gap: spacing('x1') }]}>
      {status === MediaUploadCardStatus.Loading && <Spinner size="small" />}
      {'icon' in look && <Icon icon={look.icon} color={look.iconColor} width={16} height={16} />}
      <Text
        typography="body/xs"
        color={look.color}
        numberOfLines={numberOfLines}
        ellipsizeMode="tail"
        testID={testID}
        style={shrinking}
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: 180, height: 180 },
  pressed: { opacity: 0.7 },
  line: { flexDirection: 'row', alignItems: 'flex-start' },
});
