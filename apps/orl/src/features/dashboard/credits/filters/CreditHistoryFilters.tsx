import { DateFormatter } from '@orl/base/helpers/DateFormatter';
import { RouteNames } from '@orl/base/navigation/routeNames';
import { t } from '@orl/base/texts/t';
import { Fonts } from '@orl/base/theme/Fonts';
import { Pieces } from '@orl/base/theme/Pieces';
import { Tones } from '@orl/base/theme/Tones';
import { Button } from '@orl/kit/Button';
import { CalendarPicker } from '@orl/kit/CalendarPicker';
import { ErrorView } from '@orl/kit/ErrorView';
import { Header } from '@orl/kit/Header';
import { Label } from '@orl/kit/Label';
import { Progress } from '@orl/kit/Progress';
import { Text } from '@orl/kit/Text';
import { TextInput } from '@orl/kit/TextInput';
import { pauseForClosing } from '@platform/presses/pauseForClosing';
import { Checkbox, RadioGroup } from '@tessel/selection';
import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CreditHistoryParams, UsageFilters } from '../history/CreditUsage';
import {
  trackActivity,
  trackCreditType,
  trackFilterAction,
  trackListingId,
} from './creditTracking';
import { type ActivityGroup, useCreditReferences } from './useCreditReferences';

interface Props {
  navigation: { goBack: () => void; navigate: (name: string, params: object) => void };
  route: { params?: Pick<CreditHistoryParams, 'filtersState'> };
}

const lastMonth = () => ({ dateFrom: new Date(DateFormatter.oneMonthAgo()), dateTo: new Date() });

/** Narrows what the credit history shows. */
export function CreditHistoryFilters({ navigation, route }: Props) {
  const given = route.params?.filtersState;
  const { references, hasFailed, load } = useCreditReferences();
  const { bottom } = useSafeAreaInsets();
  const [listingId, setListingId] = useState(given?.listingId ?? '');
  const [{ dateFrom, dateTo }, setPeriod] = useState(() =>
    given ? { dateFrom: new Date(given.dateFrom), dateTo: new Date(given.dateTo) } : lastMonth(),
  );
  const [activityGroupCodes, setActivityGroupCodes] = useState(given?.activityGroupCodes ?? [0]);
  const [creditTypeCode, setCreditTypeCode] = useState(given?.creditTypeCode ?? 0);
  const { activityGroups = [], creditTypes = [] } = references ?? {};
  const chosenListing = listingId.trim() || null;

  // The days that the agent chooses count whole.
  const changeStart = (date = lastMonth().dateFrom) =>
    setPeriod({
      dateFrom: dayjs(Math.min(Number(date), Number(dateTo)))
        .startOf('day')
        .toDate(),
      dateTo,
    });
  const changeEnd = (date = lastMonth().dateTo) =>
    setPeriod({ dateFrom, dateTo: dayjs(date).endOf('day').toDate() });

  function pressGroup(group: ActivityGroup) {
    setActivityGroupCodes(pressActivity(activityGroupCodes, group.id));
    trackActivity(group);
  }

  function chooseType(code: number) {
    setCreditTypeCode(code);
    trackCreditType(creditTypes[code] ?? '', code);
  }

  function onPressFilter() {
    const activityGroup = activityGroups.map((group) => ({
      ...group,
      selected: activityGroupCodes.includes(group.id),
    }));
    const filtersState = {
      listingId: chosenListing,
      dateFrom: dateFrom.toISOString(),
      dateTo: dateTo.toISOString(),
      activityGroupCodes,
      creditTypeCode,
      activityGroup,
    };
    trackFilterAction({
      listingId: chosenListing,
      activity: activityGroup,
      activityIndices: activityGroupCodes,
      creditTypes,
      creditTypeIndex: creditTypeCode,
    });
    pauseForClosing();
    navigation.navigate(RouteNames.AtelionRouteName, {
      screen: RouteNames.CreditHistoryRouteName,
      params: { filtersState, counter: countFilters(filtersState) },
    });
  }

  return (
    <View style={[Pieces.whiteScreen, { paddingBottom: bottom }]}>
      <Header title={t('credit_filters')} headerLeftIcon="close" navigation={navigation} />
      <ScrollView contentContainerStyle={styles.groups} keyboardShouldPersistTaps="handled">
        <View>
          <Label text={t('credit_filters_listing')} />
          <TextInput
            aria-label={t('credit_filters_listing')}
            value={listingId}
            onChangeText={setListingId}
            onEndEditing={() => chosenListing && trackListingId(chosenListing)}
            inputMode="numeric"
            style={styles.input}
          />
        </View>
        <CalendarPicker
          label={t('credit_filters_from')}
          value={dateFrom}
          onChange={changeStart}
          maximumDate={dateTo}
        />
        <CalendarPicker
          label={t('credit_filters_to')}
          value={dateTo}
          onChange={changeEnd}
          minimumDate={dateFrom}
          maximumDate={new Date()}
        />
        {hasFailed && <ErrorView actionLabel={t('try_again')} action={load} />}
        {!references && !hasFailed && <Progress />}
        {references && (
          <>
            <View>
              <Text role="heading" style={styles.title}>
                {t('credit_filters_activities')}
              </Text>
              {activityGroups.map((group) => (
                <Checkbox
                  key={group.id}
                  checked={activityGroupCodes.includes(group.id)}
                  onCheckedChange={() => pressGroup(group)}
                  style={styles.option}
                >
                  <Checkbox.Label>{group.title}</Checkbox.Label>
                </Checkbox>
              ))}
            </View>
            <View role="radiogroup">
              <Text role="heading" style={styles.title}>
                {t('credit_filters_type')}
              </Text>
              <RadioGroup value={creditTypeCode} onValueChange={chooseType} labelFirst={false}>
                {creditTypes.map((type, code) => (
                  <RadioGroup.Radio key={type} value={code} style={styles.option}>
                    <RadioGroup.Radio.Label>{type}</RadioGroup.Radio.Label>
                  </RadioGroup.Radio>
                ))}
              </RadioGroup>
            </View>
          </>
        )}
      </ScrollView>
      <Button.Contained
        title={t('credit_filters_apply')}
        onPress={onPressFilter}
        style={styles.apply}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  groups: { padding: 16, gap: 24 },
  input: {
    ...Fonts.weight300_16,
    color: Tones.ink,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Tones.frame,
  },
  title: Pieces.heading,
  option: { paddingHorizontal: 0, paddingVertical: 12 },
  apply: { margin: 16 },
});

const all = 0;

/** The chosen activities after a press. "All" never stands beside others, nor is nothing chosen. */
export function pressActivity(codes: number[], code: number) {
  if (code === all) return [all];
  const others = codes.filter((chosen) => chosen !== all && chosen !== code);
  const next = codes.includes(code) ? others : [...others, code];
  return next.length > 0 ? next : [all];
}

const isOtherDay = (date: string, usual: number) =>
  DateFormatter.formatDate(date) !== DateFormatter.formatDate(usual);

/** How many kinds of filters differ from what is shown without any. */
export const countFilters = (filters: UsageFilters) =>
  [
    !!filters.listingId,
    isOtherDay(filters.dateFrom, DateFormatter.oneMonthAgo()),
    isOtherDay(filters.dateTo, Date.now()),
    filters.activityGroupCodes.some((code) => code !== 0),
    filters.creditTypeCode !== 0,
  ].filter((isSet) => isSet).length;
