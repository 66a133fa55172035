import { formatNumber } from '@core/i18n/format';
import { pauseForOpening } from '@platform/presses/pauseForOpening';
import { openLink } from '@vd/base/navigation/openLink';
import type { Theme } from '@vd/base/theme/createTheme';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import {
  DASHBOARD_CLICK_ACTIVE_LISTING,
  DASHBOARD_CLICK_BOOSTED_LISTING,
  DASHBOARD_CLICK_DRAFT_LISTING,
  DASHBOARD_CLICK_LUMENO_LISTING,
  DASHBOARD_CLICK_PAST_LISTING,
} from '@vd/domain/package-upgrade/events';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';

export interface CountItem {
  id?: string;
  name?: string;
  value?: number;
  /** Names the listings that are counted. */
  cta?: string;
  title?: string;
}

/** What a press is called in analytics: the first text that the address contains decides. */
const events = [
  ['status_code=DRAFT', DASHBOARD_CLICK_DRAFT_LISTING],
  ['status_code=COMP,DEL,EXP', DASHBOARD_CLICK_PAST_LISTING],
  ['status_code=ACT', DASHBOARD_CLICK_ACTIVE_LISTING],
  ['products=isBoosted', DASHBOARD_CLICK_BOOSTED_LISTING],
  ['products=isRankedLumeno', DASHBOARD_CLICK_LUMENO_LISTING],
] as const;

/** A number of listings, which leads to them. */
export function ItemList({
  id,
  name,
  value,
  cta = '',
  title,
  styles,
}: CountItem & { styles: Theme['listingStyle'] }) {
  const { dashboardAnalytics } = useAnalytics();
  const { colors } = useTheme();

  const open = () => {
    const event = events.find(([text]) => cta.includes(text))?.[1];
    if (event) {
      const eventPayLoad = JSON.stringify({ Widget: 'Listings' });
      dashboardAnalytics.sendAnalytics(event, { eventPayLoad });
    }
    pauseForOpening(); // the list of drafts activates one at a press
    openLink(cta, title);
  };

  return (
    <Touchable id={id} disabled={!value} style={styles.item} onPress={open}>
      <Text type={Text.types.H3}>{formatNumber(value ?? 0)}</Text>
      <Text
        type={Text.types.BodyRegular2}
        style={{ color: value ? colors.textPrimary : colors.textDisable }}
      >
        {name}
      </Text>
    </Touchable>
  );
}
