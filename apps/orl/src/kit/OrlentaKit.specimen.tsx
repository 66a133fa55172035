/*
 * Shows the kit's components in their main states, each exported component being one group of
 * examples. Most examples have fixed props and empty handlers; the fields hold state, so that they
 * answer to input. The app's own initialisation is started once when the module loads, before any
 * of the examples is drawn.
 */
import { init } from '@orl/app/launch/init';
import { ActionButtonsFooter } from '@orl/kit/ActionButtonsFooter';
import { Button } from '@orl/kit/Button';
import { CalendarPicker } from '@orl/kit/CalendarPicker';
import { Divider } from '@orl/kit/Divider';
import { ErrorView } from '@orl/kit/ErrorView';
import { ExpiredAccount } from '@orl/kit/ExpiredAccount';
import { FloatingLabelInput } from '@orl/kit/FloatingLabelInput';
import { Header } from '@orl/kit/Header';
import { Icon } from '@orl/kit/icon/Icon';
import { Label } from '@orl/kit/Label';
import { Progress } from '@orl/kit/Progress';
import { SingleCheckBox } from '@orl/kit/SingleCheckBox';
import { Text } from '@orl/kit/Text';
import { useState } from 'react';
import { View } from 'react-native';
import { glyphs, type IconName } from './icon/glyphs';

// Not awaited: the examples may be drawn before it has finished.
void init();

/**
 * Goes through the keys of `glyphs`, so a new glyph turns up here by itself. The cast is needed
 * because `Object.keys` gives plain strings.
 */
export const Icons = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
    {Object.keys(glyphs).map((name) => (
      <Icon key={name} iconName={name as IconName} style={{ fontSize: 24 }} />
    ))}
  </View>
);

/**
 * Pairs the enabled and the disabled look of the contained and outlined buttons.
 */
export const Buttons = () => (
  <View style={{ gap: 12 }}>
    <Button title="View more" iconEnd="chevron_down" onPress={() => {}} />
    <Button.Contained title="Save" onPress={() => {}} />
    <Button.Contained title="Save" disabled onPress={() => {}} />
    <Button.Outlined title="Back" iconStart="chevron_left" onPress={() => {}} />
    <Button.Outlined title="Back" disabled onPress={() => {}} />
  </View>
);

/**
 * The header gets a stub with nothing but `goBack`, so it can be shown without a navigator.
 */
export const Headers = () => (
  <Header
    navigation={{ goBack() {} }}
    title="Market analytics"
    headerLeftIcon="close"
    headerRight={<Text>Log out</Text>}
  />
);

/**
 * The two check boxes differ in that the first is driven by state, while the second is fixed as
 * unchecked and disabled.
 */
export function Fields() {
  // Months count from zero, so this is 14 February 2026. Once the date is undefined, the picker
  // below gets its error text.
  const [date, setDate] = useState<Date | undefined>(new Date(2026, 1, 14));
  const [isChecked, setChecked] = useState(true);
  return (
    <View style={{ gap: 16 }}>
      <FloatingLabelInput label="Email" iconName="email" value="farah@deskora.example" />
      <FloatingLabelInput label="Password" type="password" iconName="lock" errorMessage="Missing" />
      <Label text="Price" mandatory />
      <Divider />
      <CalendarPicker
        label="From"
        mandatory
        value={date}
        onChange={setDate}
        placeholder="Choose a day"
        subtitle="The first day of the report"
        error={date ? undefined : 'Please choose a day.'}
      />
      <SingleCheckBox
        title="Unread only"
        checked={isChecked}
        onChangeValue={() => setChecked(!isChecked)}
      />
      <SingleCheckBox title="Unread only" checked={false} disabled onChangeValue={() => {}} />
    </View>
  );
}

/**
 * The last footer leaves out the first button and turns on the cross-listing offer at a cost of
 * 12.
 */
export const Footers = () => (
  <View style={{ gap: 16 }}>
    <ActionButtonsFooter firstButtonTitle="Reset" secondButtonTitle="Apply" />
    <ActionButtonsFooter firstButtonTitle="Reset" secondButtonTitle="Apply" secondButtonDisabled />
    <ActionButtonsFooter
      firstButtonRemove
      secondButtonTitle="Publish"
      isEnableCrossListing
      costPostCrossListing={12}
    />
  </View>
);

/**
 * Stacks the full-page states in a fragment, without a container to lay them out.
 */
export const States = () => (
  <>
    <Progress />
    <ErrorView actionLabel="Try again" action={() => {}} />
    <ExpiredAccount />
  </>
);
