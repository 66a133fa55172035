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
import { ScrollView, StyleSheet, Switch, View } from 'react-native';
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
        <View style={styles.toggle}>
          <Text style={styles.label}>{t('leads_unread_only')}</Text>
          <Switch
            aria-label={t('leads_unread_only')}
            value={filterState.unread}
            onValueChange={setUnread}
            trackColor={{ true: Colors.primaryBrandingColor, false: Tones.frame }}
            thumbColor={Colors.white}
          />
        </View>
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
            <Touchable
              key={filter.title}
              aria-pressed={isActive}
              hitSlop={4}
              onPress={() => flip(filter)}
              style={[styles.chip, isActive && styles.activeChip]}
            >
              <Text style={[styles.label, isActive && styles.activeLabel]}>{t(filter.title)}</Text>
            </Touchable>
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
  link: { ...Fonts.weight500_14, color: Colors.secondaryBlue, paddingVertical: 8 },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { ...Fonts.weight500_14, color: Tones.ink },
  strip: { gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  chip: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Tones.line,
    backgroundColor: Colors.white,
  },
  activeChip: { borderColor: Tones.surface, backgroundColor: Tones.surface },
  activeLabel: { color: Colors.white },
});
