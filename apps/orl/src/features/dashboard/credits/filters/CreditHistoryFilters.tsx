import { Button, ErrorView, Header, Progress, Text } from '@orl/kit';
import { CalendarPicker } from '@orl/kit/calendar-picker';
import { Label } from '@orl/kit/label';
import { SingleCheckBox } from '@orl/kit/single-check-box';
import { TextInput } from '@orl/kit/text-input';
import { DateFormatter } from '@orl/shell/helpers/DateFormatter';
import { RouteNames } from '@orl/shell/navigation/routeNames';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CreditHistoryParams } from '../history/CreditUsage';
import { Choice } from './Choice';
import { countFilters } from './countFilters';
import {
  trackActivity,
  trackCreditType,
  trackFilterAction,
  trackListingId,
} from './creditTracking';
import { pressActivity } from './pressActivity';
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

  function chooseType(type: string, code: number) {
    setCreditTypeCode(code);
    trackCreditType(type, code);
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
    navigation.navigate(RouteNames.AtelionRouteName, {
      screen: RouteNames.CreditHistoryRouteName,
      params: { filtersState, counter: countFilters(filtersState) },
    });
  }

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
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
                <SingleCheckBox
                  key={group.id}
                  title={group.title}
                  checked={activityGroupCodes.includes(group.id)}
                  onChangeValue={() => pressGroup(group)}
                  style={styles.option}
                />
              ))}
            </View>
            <View role="radiogroup">
              <Text role="heading" style={styles.title}>
                {t('credit_filters_type')}
              </Text>
              {creditTypes.map((type, code) => (
                <Choice
                  key={type}
                  title={type}
                  isChosen={code === creditTypeCode}
                  onPress={() => chooseType(type, code)}
                />
              ))}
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
  screen: { flex: 1, backgroundColor: Colors.white },
  groups: { padding: 16, gap: 24 },
  input: {
    ...Fonts.weight300_16,
    color: Colors.text,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.borderColor,
  },
  title: { ...Fonts.weight500_16, color: Colors.text },
  option: { minHeight: 48 },
  apply: { margin: 16 },
});
