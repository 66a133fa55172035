import { useTestUtils } from '@orl/base/test-ids/useTestUtils';
import { t } from '@orl/base/texts/t';
import { Pieces } from '@orl/base/theme/Pieces';
import { Tracking } from '@orl/domain/analytics/Tracking';
import {
  FILTER_INITIAL_STATE,
  type FilterOption,
  filterGroups,
} from '@orl/domain/lead/FilterState';
import { ActionButtonsFooter } from '@orl/kit/ActionButtonsFooter';
import { Header } from '@orl/kit/Header';
import { Text } from '@orl/kit/Text';
import { pauseForClosing } from '@platform/presses/pauseForClosing';
import { Checkbox } from '@tessel/selection';
import { useEffect, useState } from 'react';
import {
  Dimensions,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  LEAD_MANAGEMENT_ACTIONS,
  useLeadManagementAnalytics,
} from '../analytics/useLeadManagementAnalytics';
import { useLeadManagement } from '../state/LeadManagementProvider';
import { useSearchSelection } from '../state/useSearchSelection';
import { getFilterAnalyticsPayload } from './getFilterAnalyticsPayload';

const CHECKBOX_WIDTH = Dimensions.get('window').width - 48;

const titles = {
  leadQuality: 'leads_filter_quality',
  role: 'leads_filter_role',
  source: 'leads_filter_source',
  leadType: 'leads_filter_type',
} as const;

const { LEAD_MANAGEMENT_FILTER_SEARCH } = LEAD_MANAGEMENT_ACTIONS;

/** What the agent chooses here counts once they ask for the leads. */
export function LeadFilter({ navigation }: { navigation: { goBack: () => void } }) {
  const { searchText, searchPreferences, filterParams, ...leadManagement } = useLeadManagement();
  const { clearSelection } = useSearchSelection();
  const { sendEvent } = useLeadManagementAnalytics();
  const { bottom } = useSafeAreaInsets();
  const [filters, setFilters] = useState(leadManagement.filterState);
  const [isCleared, setCleared] = useState(false);

  function removeAll() {
    Tracking.removeLeadFilterTrack({ searchPreferences, filterParams });
    sendEvent(LEAD_MANAGEMENT_FILTER_SEARCH, {
      lead_quality: [],
      lead_type: [],
      enquirer_type: [],
      via: [],
      status: 'All',
      free_text_search: '',
    });
    setFilters(FILTER_INITIAL_STATE);
    leadManagement.clearFiltersContext();
    setCleared(true);
    clearSelection();
  }

  function apply() {
    sendEvent(
      LEAD_MANAGEMENT_FILTER_SEARCH,
      getFilterAnalyticsPayload(filters, searchPreferences, searchText),
    );
    leadManagement.setFilterState(filters);
    pauseForClosing();
    navigation.goBack();
  }

  return (
    <View style={[Pieces.whiteScreen, { paddingBottom: bottom }]}>
      <Header title={t('leads_filters')} headerLeftIcon="close" navigation={navigation} />
      <ScrollView contentContainerStyle={styles.groups}>
        <Checkbox
          checked={filters.unread}
          onCheckedChange={(unread) => setFilters({ ...filters, unread: !unread })}
          style={checkBoxGroupStyles.option}
        >
          <Checkbox.Label>{t('leads_filter_unread')}</Checkbox.Label>
        </Checkbox>
        {filterGroups.map((group) => (
          <View key={group}>
            <Text role="heading" style={styles.title}>
              {t(titles[group])}
            </Text>
            <CheckBoxGroup
              options={filters[group]}
              widthSize={CHECKBOX_WIDTH}
              clearSelection={isCleared}
              onChangeValue={({ updatedOptions }) =>
                setFilters({ ...filters, [group]: updatedOptions })
              }
            />
          </View>
        ))}
      </ScrollView>
      <ActionButtonsFooter
        firstButtonTitle={t('leads_filter_remove_all')}
        firstButtonOnPress={removeAll}
        secondButtonTitle={t('leads_filter_apply')}
        secondButtonOnPress={apply}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  groups: { padding: 24, gap: 24 },
  title: { ...Pieces.heading, marginBottom: 8 },
});

interface CheckBoxGroupProps {
  options: FilterOption[];
  onChangeValue: (change: { updatedOptions: FilterOption[] }) => void;
  /** Of the group, in which two options stand side by side. */
  widthSize?: number;
  /** Each change shows the given options anew. */
  clearSelection?: boolean;
  style?: StyleProp<ViewStyle>;
  checkboxLabelStyle?: StyleProp<TextStyle>;
}

const isAll = ({ id }: FilterOption) => id === 'all';

/** The options after a press. One that stands for all is never checked beside others. */
export function press(options: FilterOption[], id: string) {
  const all = options.find(isAll);
  const others = options.filter((option) => !isAll(option));
  const check = (isChecked: (option: FilterOption) => boolean) =>
    options.map((option) => ({ ...option, checked: isChecked(option) }));

  const flipped = (option: FilterOption) => option.checked !== (option.id === id);
  const count = others.filter(flipped).length;
  if (all && (id === all.id || count === 0 || count === others.length)) return check(isAll);
  return check((option) => !isAll(option) && flipped(option));
}

/** Options of which an agent may choose several. */
function CheckBoxGroup({
  options,
  onChangeValue,
  widthSize,
  clearSelection,
  style,
  checkboxLabelStyle,
}: CheckBoxGroupProps) {
  const [shown, setShown] = useState(options);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see `clearSelection`
  useEffect(() => setShown(options), [options, clearSelection]);

  function change(id: string) {
    const updatedOptions = press(shown, id);
    setShown(updatedOptions);
    onChangeValue({ updatedOptions });
  }

  const { fontScale } = useWindowDimensions();
  const halfWidth = widthSize ? (widthSize - 16) / 2 : '50%';
  // Larger text would break within a word.
  const isOneColumn = !!widthSize && widthSize / fontScale < 272;
  return (
    <View style={[checkBoxGroupStyles.group, style]}>
      {shown.map(({ id, label, checked }) => (
        <CheckBoxComponent
          key={id}
          testId={id}
          label={label}
          checked={checked}
          onChangeValue={() => change(id)}
          style={{ width: isOneColumn ? '100%' : halfWidth }}
          labelStyle={checkboxLabelStyle}
        />
      ))}
    </View>
  );
}

const checkBoxGroupStyles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  option: { paddingHorizontal: 0, paddingVertical: 12 },
});

interface CheckBoxComponentProps {
  testId: string;
  label?: string;
  checked: boolean;
  disabled?: boolean;
  onChangeValue: () => void;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** One of the options of a filter. */
function CheckBoxComponent({
  testId,
  label,
  labelStyle,
  onChangeValue,
  style,
  ...checkbox
}: CheckBoxComponentProps) {
  const { injectTestId } = useTestUtils();
  return (
    <Checkbox
      {...checkbox}
      onCheckedChange={onChangeValue}
      style={[checkBoxGroupStyles.option, style]}
      {...injectTestId(`${testId}-option`)}
    >
      <Checkbox.Label style={labelStyle}>{label}</Checkbox.Label>
    </Checkbox>
  );
}
