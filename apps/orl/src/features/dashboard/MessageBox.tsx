import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { Button } from '@orl/kit/Button';
import type { IconName } from '@orl/kit/icon/glyphs';
import { Icon } from '@orl/kit/icon/Icon';
import { Text } from '@orl/kit/Text';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

interface Props {
  /** Of the border and the icon. */
  color: string;
  iconName?: IconName;
  iconSize?: number;
  title?: string;
  description?: string;
  /** Says that the subscription has ended, and until when it can be renewed. */
  gracePeriodProps?: { updateAction: () => void };
  /** Says when the subscription ended. */
  expiredSubProps?: { date: string; onPressHideAction: () => void };
  actionLabel?: string;
  onPressAction?: () => void;
  actionStyle?: StyleProp<ViewStyle>;
  actionLabelStyle?: StyleProp<TextStyle>;
  enableClose?: boolean;
  onPressClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Tells the agent something about the account that they should not miss. */
export const MessageBox = ({
  color,
  iconName = 'alert',
  iconSize,
  title,
  description,
  gracePeriodProps,
  expiredSubProps,
  actionLabel,
  onPressAction,
  actionStyle,
  actionLabelStyle,
  enableClose = false,
  onPressClose,
  style,
}: Props) => (
  <View style={[styles.box, { borderColor: color }, style]}>
    <Icon
      iconName={iconName}
      style={[styles.icon, { color }, !!iconSize && { fontSize: iconSize }]}
    />
    <View style={styles.column}>
      {!!title && <Text style={styles.title}>{title}</Text>}
      {gracePeriodProps && <GracePeriod {...gracePeriodProps} />}
      {!!description && (
        <Text style={[styles.description, enableClose && styles.besideClose]}>{description}</Text>
      )}
      {expiredSubProps && <ExpiredSubscription {...expiredSubProps} />}
      {onPressAction && (
        <Button
          title={actionLabel}
          onPress={onPressAction}
          style={actionStyle}
          textStyle={[styles.action, actionLabelStyle]}
        />
      )}
    </View>
    {enableClose && <Button iconStart="close" onPress={onPressClose} style={styles.close} />}
  </View>
);

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Text role="link" onPress={onPress} style={styles.link}>
    {text}
  </Text>
);

const GracePeriod = ({ updateAction }: NonNullable<Props['gracePeriodProps']>) => (
  <>
    <Text style={styles.graceTitle}>{t('grace_after_title')}</Text>
    <Text style={styles.description}>
      {t('grace_after_desc')}
      <Link text={t('grace_after_update_action')} onPress={updateAction} />
    </Text>
  </>
);

const ExpiredSubscription = ({
  date,
  onPressHideAction,
}: NonNullable<Props['expiredSubProps']>) => (
  <Text style={styles.expired}>
    {t('subscription_expired_warning_1')}
    <Text style={Fonts.weight500_16}>{date}</Text>
    {t('subscription_expired_warning_2')}
    <Link text={t('subscription_expired_action')} onPress={onPressHideAction} />
  </Text>
);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', padding: 10, borderWidth: 1, borderRadius: 3 },
  icon: { paddingTop: 2, marginRight: 4, fontSize: 20 },
  column: { flex: 1 },
  title: { ...Fonts.weight700_16, color: Tones.ink, marginVertical: 4 },
  description: { ...Fonts.weight300_16, color: Tones.ink, lineHeight: 24, paddingRight: 4 },
  besideClose: { width: '80%' },
  action: { ...Fonts.weight300_16, color: Colors.tintColor },
  close: { position: 'absolute', top: 2, right: 2, width: 36, minHeight: 36, borderRadius: 18 },
  graceTitle: { ...Fonts.weight500_16, color: Tones.ink, marginBottom: 4 },
  expired: { ...Fonts.weight300_16, color: Tones.ink, lineHeight: 22 },
  link: { ...Fonts.weight500_16, color: Colors.secondaryBlue },
});
