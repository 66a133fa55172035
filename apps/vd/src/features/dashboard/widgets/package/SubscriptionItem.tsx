import { pageOnSite } from '@vd/features/more/billingPages';
import { Text } from '@vd/kit/text';
import { useStore } from '@vd/shell/hooks';
import { UI } from '@vd/shell/links';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import { WidgetLink } from '../WidgetLink';
import { splitAmount, splitValidity } from './emphasis';
import { useSubscriptionEvent } from './useSubscriptionEvent';

export interface SubscriptionItemProps {
  id?: string;
  title?: string;
  /** As in "120 credits". */
  amount?: string;
  /** As in "Valid until <strong>31 Dec 2030</strong>"; it shows when there is no amount. */
  validity?: string;
  /** A page on the agents' web site. */
  cta?: string;
  ctaTitle?: string;
}

/** A part of the package, with what the agent can do about it. */
export function SubscriptionItem({
  id,
  title,
  amount,
  validity = '',
  cta,
  ctaTitle,
}: SubscriptionItemProps) {
  const { appState } = useStore();
  const { subscriptionStyle: styles } = useTheme();
  const sendEvent = useSubscriptionEvent();

  const open = (path: string) => {
    sendEvent(path);
    const isPath = path.startsWith('/');
    UI.openCTA((isPath && pageOnSite(appState.locale, path)) || path, ctaTitle ?? title);
  };

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text type={Text.types.BodyBold2}>{title}</Text>
        <Text
          type={Text.types.SectionLabel}
          testID={amount ? 'package-credits-amount' : 'package-validity-date'}
        >
          {(amount ? splitAmount(amount) : splitValidity(validity)).map(
            ([text, isStrong], place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text have no other identity
              <Text key={place} type={Text.types.SectionLabel} style={isStrong && styles.strong}>
                {text}
              </Text>
            ),
          )}
        </Text>
      </View>
      {cta && <WidgetLink id={id && `${id}.cta`} label={ctaTitle} onPress={() => open(cta)} />}
    </View>
  );
}
