import { openLink } from '@vd/base/navigation/openLink';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { pageOnSite } from '@vd/domain/account/billingPages';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { WidgetLink } from '@vd/domain/home/WidgetLink';
import type { WidgetProps } from '@vd/domain/home/WidgetProps';
import { WidgetSection } from '@vd/domain/home/WidgetSection';
import {
  DASHBOARD_CLICK_BUY_MORE_CREDIT,
  DASHBOARD_CLICK_RENEW_ACCOUNT,
  DASHBOARD_CLICK_TOTAL_CREDIT,
  DASHBOARD_CLICK_UPGRADE_PACKAGE,
} from '@vd/domain/package-upgrade/events';
import { useStore } from '@vd/domain/useStore';
import { Text } from '@vd/kit/text/Text';
import { View } from 'react-native';

type Data = Record<string, SubscriptionItemProps | null>;

/** The agent's package and credits. */
export const Subscription = ({ id, title, data = {} }: WidgetProps<Data>) => (
  <WidgetSection id={id} title={title}>
    <View style={useTheme().subscriptionStyle.items}>
      {Object.entries(data).map(
        ([name, item]) => item && <SubscriptionItem key={name} {...item} id={id} />,
      )}
    </View>
  </WidgetSection>
);

interface SubscriptionItemProps {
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
function SubscriptionItem({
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
    openLink((isPath && pageOnSite(appState.locale, path)) || path, ctaTitle ?? title);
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

type Rule = [test: (cta: string) => boolean, event: string, widget: 'Credits' | 'Package'];

const rules: Rule[] = [
  [(cta) => cta.includes('/reports/ad-credits'), DASHBOARD_CLICK_TOTAL_CREDIT, 'Credits'],
  [(cta) => cta === '/upgrade' || cta === '/upsell', DASHBOARD_CLICK_UPGRADE_PACKAGE, 'Package'],
  [(cta) => cta.includes('/accountmanagers'), DASHBOARD_CLICK_BUY_MORE_CREDIT, 'Credits'],
  [(cta) => cta.includes('/renewal'), DASHBOARD_CLICK_RENEW_ACCOUNT, 'Package'],
];

/** Tells analytics which way to the billing pages the agent took. */
function useSubscriptionEvent() {
  const { balanceCredit, profile } = useStore();
  const { dashboardAnalytics } = useAnalytics();

  return (cta: string) => {
    const { webUser } = profile.profileData;
    const rule = rules.find(([test]) => test(cta));
    if (!rule || !webUser) return;
    const [, event, Widget] = rule;
    const details =
      Widget === 'Credits'
        ? { Widget, RemainingCredits: balanceCredit.data }
        : { Widget, AccountType: webUser.accountRule?.code };
    dashboardAnalytics.sendAnalytics(event, { eventPayLoad: JSON.stringify(details) });
  };
}

type Piece = [text: string, isStrong: boolean];

const isNumber = (word: string) => word !== '' && !Number.isNaN(Number(word.replaceAll(',', '')));

/** "120 credits": its number stands out. */
const splitAmount = (amount: string) =>
  amount.split(/\s/).map((word, place): Piece => [`${word} `, place === 0 && isNumber(word)]);

/** "Valid until <strong>31 Dec</strong>": what is marked stands out, to the end of the text. */
const splitValidity = (validity: string) =>
  validity
    .replace('</strong>', '')
    .split('<strong>')
    .map((text, place): Piece => [text, place > 0]);
