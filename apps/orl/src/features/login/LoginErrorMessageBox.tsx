import { useScreenEnd } from '@core/navigation';
import type { TextKey } from '@orl/base/texts/t';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { Icon } from '@orl/kit/icon/Icon';
import { Text } from '@orl/kit/Text';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Dimensions, StyleSheet } from 'react-native';
import { ERRORS } from './ERRORS';

interface Props {
  /** Whether the box is shown. */
  error: boolean;
  setError: (isShown: boolean) => void;
  /** The code of the refusal. */
  message?: string;
}

const texts: Partial<Record<string, TextKey>> = {
  [ERRORS.ERR_USER_NOT_FOUND]: 'reset_password_error',
  [ERRORS.ERR_INVALID_CREDENTIAL]: 'invalid_credentials_message',
  [ERRORS.OFFLINE]: 'login_offline',
};

const slide = 500;
const stay = 2000;
const hidden = Dimensions.get('window').height;

/** Slides in from below, says why a login was refused, and goes by itself. */
export function LoginErrorMessageBox({ error, setError, message = '' }: Props) {
  const [offset] = useState(() => new Animated.Value(hidden));
  const hide = useEffectEvent(() => setError(false));
  /** It goes by itself, unless there is nothing to do about it here. */
  const isBrief = message !== ERRORS.OFFLINE;

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const toValue = error ? 0 : hidden;
    const move = Animated.timing(offset, { toValue, duration: slide, useNativeDriver: true });
    move.start(({ finished }) => {
      if (finished && error && isBrief) timer = setTimeout(() => hide(), stay);
    });
    return () => clearTimeout(timer);
  }, [offset, error, isBrief]);

  return (
    <Animated.View
      aria-hidden={!error}
      style={[useScreenEnd(styles.box), { transform: [{ translateY: offset }] }]}
    >
      <Icon iconName="alert" style={styles.icon} />
      <Text key={`${error}`} role={error ? 'alert' : undefined} style={styles.text}>
        {t(texts[message] ?? 'error_reason_general')}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    gap: 8,
    padding: 24,
    backgroundColor: Tones.surface,
  },
  icon: { fontSize: 24, color: Colors.white },
  text: { ...Fonts.weight300_16, color: Colors.white, textAlign: 'center' },
});
