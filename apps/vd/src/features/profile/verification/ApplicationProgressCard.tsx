import { Icon } from '@tessel/icon';
import { InfoCircleTooltipOutline } from '@tessel/icons';
import { Popover } from '@tessel/popover';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { themedStyles } from '@vd/base/theme/themedStyles';
import { Button } from '@vd/kit/Button';
import { Text } from '@vd/kit/text/Text';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import type { ProgressCard } from './getProgress';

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

/** Tells what the identity check is, beside its name. */
function IdentityCheckTip() {
  const { formatMessage } = useLocalize();
  const [isVisible, setVisible] = useState(false);
  const text = (id: string) => formatMessage({ id: `agent_verification_progress.ekyc.${id}` });
  return (
    <Popover
      isVisible={isVisible}
      withoutActionButton
      text={text('tooltip')}
      onDismiss={() => setVisible(false)}
    >
      <Pressable
        role="button"
        aria-label={text('tooltip_label')}
        hitSlop={12}
        onPress={() => setVisible(true)}
      >
        <Icon
          icon={InfoCircleTooltipOutline}
          color="icon/active/secondary"
          width={20}
          height={20}
        />
      </Pressable>
    </Popover>
  );
}
