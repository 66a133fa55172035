import { Button } from '@vd/kit/button';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { themedStyles } from '@vd/shell/theme/themedStyles';
import { View } from 'react-native';
import type { ProgressCard } from './getProgress';
import { IdentityCheckTip } from './IdentityCheckTip';

interface Props {
  card: ProgressCard;
  onPress: () => void;
}

/** A step of the verification, and how it stands. */
export function ApplicationProgressCard({ card, onPress }: Props) {
  const { id, isActive, hasButton, hasHighlight, isDisabled, ribbon } = card;
  const styles = useStyles();
  const { formatMessage } = useLocalize();
  const text = (part: string) => formatMessage({ id: `agent_verification_progress.${part}` });
  return (
    <View style={[styles.card, isActive && styles.active]}>
      {ribbon && (
        <Text type={Text.types.WarningTag} style={styles.ribbon}>
          {text(ribbon)}
        </Text>
      )}
      <View style={styles.heading}>
        <Text type={Text.types.H5} style={styles.title}>
          {text(`${id}.title`)}
        </Text>
        {id.startsWith('ekyc') && <IdentityCheckTip />}
        <Text type={Text.types.Caption}>{text(`${id}.status`)}</Text>
      </View>
      {hasHighlight && <Text type={Text.types.BodyBold2}>{text(`${id}.highlight`)}</Text>}
      <Text type={Text.types.BodyRegular2}>{text(`${id}.description`)}</Text>
      {hasButton && (
        <Button
          id={`${id}-cta`}
          title={{ name: text(`${id}.button`) }}
          disabled={isDisabled}
          onPress={onPress}
        />
      )}
    </View>
  );
}

const useStyles = themedStyles(({ card, spread, tag, colors }) => ({
  card: { ...card, gap: 8 },
  active: { borderColor: colors.primary },
  ribbon: { ...tag, alignSelf: 'flex-start' as const, backgroundColor: colors.warningMuted },
  heading: { ...spread, gap: 8 },
  title: { flex: 1 },
}));
