import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useAnalytics } from '@vd/shell/hooks';
import { UI } from '@vd/shell/links';
import { type Theme, useTheme } from '@vd/shell/theme';
import {
  DASHBOARD_CLICK_ACTIVE_LISTING,
  DASHBOARD_CLICK_BOOSTED_LISTING,
  DASHBOARD_CLICK_DRAFT_LISTING,
  DASHBOARD_CLICK_LUMENO_LISTING,
  DASHBOARD_CLICK_PAST_LISTING,
} from '../../events';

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
    UI.openCTA(cta, title);
  };

  return (
    <Touchable id={id} disabled={!value} style={styles.item} onPress={open}>
      <Text type={Text.types.H3}>{value ?? 0}</Text>
      <Text
        type={Text.types.BodyRegular2}
        style={{ color: value ? colors.textPrimary : colors.textDisable }}
      >
        {name}
      </Text>
    </Touchable>
  );
}
