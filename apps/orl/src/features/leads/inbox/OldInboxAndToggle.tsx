import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { Tracking } from '@orl/domain/analytics/Tracking';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import type { FilterGroup } from '@orl/domain/lead/FilterState';
import { LeadQuality, LeadType, RoleType } from '@orl/domain/lead/FilterState';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { links } from '@platform/links';
import { Chip } from '@tessel/chip';
import { Switch } from '@tessel/selection';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  LEAD_MANAGEMENT_ACTIONS,
  useLeadManagementAnalytics,
} from '../analytics/useLeadManagementAnalytics';
import { useLeadManagement } from '../state/LeadManagementProvider';

interface QuickFilter {
  title: 'leads_quick_hot' | 'leads_quick_consumer' | 'leads_quick_active';
  group: FilterGroup;
  value: string;
}

const quickFilters: QuickFilter[] = [
  { title: 'leads_quick_hot', group: 'leadQuality', value: LeadQuality.Hot },
  { title: 'leads_quick_consumer', group: 'role', value: RoleType.Consumer },
  { title: 'leads_quick_active', group: 'leadType', value: LeadType.Active },
];

/** The filters that agents use most, and the way to the inbox that they knew before. */
export function OldInboxAndToggle() {
  const { filterState, setFilterState } = useLeadManagement();
  const { sendEvent } = useLeadManagementAnalytics();
  const { leads } = useAppContext().urls;

  const report = (other_cta: string) =>
    sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_OTHER_CTA, { other_cta });

  function flip({ group, value, title }: QuickFilter) {
    report(t(title));
    const options = filterState[group].map((option) =>
      option.value === value ? { ...option, checked: !option.checked } : option,
    );
    setFilterState({ ...filterState, [group]: options });
  }

  function setUnread(unread: boolean) {
    Tracking.clickUnreadToggleTrack(unread);
    setFilterState({ ...filterState, unread });
  }

  function openOldInbox() {
    report(t('leads_old_inbox'));
    links.open(leads);
  }

  return (
    <View style={styles.column}>
      <View style={styles.bar}>
        <Touchable role="link" hitSlop={8} onPress={openOldInbox}>
          <Text style={styles.link}>{t('leads_old_inbox')}</Text>
        </Touchable>
        <Switch
          checked={filterState.unread}
          onCheckedChange={(unread) => setUnread(!unread)}
          style={styles.toggle}
        >
          <Switch.Label typography="label/s">{t('leads_unread_only')}</Switch.Label>
        </Switch>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {quickFilters.map((filter) => {
          const isActive = filterState[filter.group].some(
            ({ value, checked }) => checked && value === filter.value,
          );
          return (
            <Chip
              key={filter.title}
              active={isActive}
              aria-pressed={isActive}
              onPress={() => flip(filter)}
            >
              <Chip.Text>{t(filter.title)}</Chip.Text>
            </Chip>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    backgroundColor: Tones.page,
    borderBottomWidth: 1,
    borderBottomColor: Tones.line,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 24,
    paddingHorizontal: 16,
    paddingTop: 8,
  },
  link: { ...Fonts.weight500_14, fontSize: 14, color: Colors.secondaryBlue, paddingVertical: 8 },
  toggle: { alignItems: 'center', gap: 8, paddingVertical: 4, paddingHorizontal: 0 },
  strip: { gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
});
