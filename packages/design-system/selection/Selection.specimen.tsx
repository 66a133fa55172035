/*
 * Shows the selection controls in their various states, each kept alive by a small owner. The
 * controls hold no value of their own, so every interactive example keeps it in `useState` and
 * passes it back down. Checkboxes, switches, multi-chips and multi-tiles report the value before
 * the press, which the owner must invert. Radios and single choices report the pressed value,
 * which can be stored as it is.
 */
import { BedOutline, BuildingOutline, HomeDoorHouseOutline } from '@tessel/icons';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox, type CheckboxProps } from './Checkbox';
import { DeletableChips } from './DeletableChips';
import { MultiChips } from './MultiChips';
import { MultiTiles } from './MultiTiles';
import { RadioGroup } from './RadioGroup';
import { SingleChips } from './SingleChips';
import { SingleTiles } from './SingleTiles';
import { Switch, type SwitchProps } from './Switch';

/**
 * `label` also decides the form: without one, the control is drawn bare and needs an `aria-label`.
 */
type Texts = { label?: string; hint?: string };

const Tick = ({ checked, label, hint, ...checkbox }: CheckboxProps & Texts) => {
  // The prop only seeds the state; later changes to it have no effect.
  const [isTicked, setTicked] = useState(checked);
  // The spread comes first, so the local value and handler replace a handler passed in by the
  // caller.
  const control = {
    ...checkbox,
    checked: isTicked,
    // An indeterminate box reports `true`, so its first press clears it; the next reports `false`
    // and ticks it.
    onCheckedChange: (before: boolean) => setTicked(!before),
  };
  return label ? (
    <Checkbox {...control}>
      <Checkbox.Label>{label}</Checkbox.Label>
      {hint && <Checkbox.SecondaryText>{hint}</Checkbox.SecondaryText>}
    </Checkbox>
  ) : (
    <Checkbox {...control} />
  );
};

export const Checkboxes = () => (
  <View>
    <Tick label="Show the full address" />
    <Tick
      checked
      label="Feature this listing on my profile page"
      hint="It appears above all others for seven days."
      suffixIcon={<Checkbox.IconChevronDown />}
    />
    <Tick
      checked="indeterminate"
      label="Some districts"
      suffixIcon={<Checkbox.IconChevronDown isExpanded onPressIcon={() => undefined} />}
    />
    <Tick disabled label="Disabled" />
    <Tick disabled checked label="Disabled, checked" />
    <View style={styles.row}>
      <Tick aria-label="Unchecked" />
      <Tick aria-label="Checked" checked />
      <Tick aria-label="Indeterminate" checked="indeterminate" />
      <Tick aria-label="Disabled" checked disabled />
    </View>
  </View>
);

/**
 * Each text serves as key, value and label at once, so they must stay unique.
 */
const rooms = ['Studio', '1', '2 bedrooms', '3 or more'];

/** The chosen ones of several, and what a press on one does. */
function useChosen(first: string) {
  // Only this part is a hook. The function returned below calls none, so it may be used inside
  // `map`.
  const [chosen, setChosen] = useState([first]);
  return (name: string) => ({
    checked: chosen.includes(name),
    // With `['2 bedrooms']` chosen, a press on Studio reports `false` and gives `['2 bedrooms',
    // 'Studio']`. A press on 2 bedrooms then reports `true` and leaves `['Studio']`. Both branches
    // build a new array, which React needs to notice the change.
    onSelectionChange: ({ checked }: { checked?: boolean }) =>
      setChosen(checked ? chosen.filter((other) => other !== name) : [...chosen, name]),
  });
}

export const ChipsOfWhichSeveral = () => {
  const choice = useChosen('2 bedrooms');
  return (
    <View style={styles.row}>
      {rooms.map((room) => (
        <MultiChips key={room} {...choice(room)} disabled={room === '3 or more'}>
          <MultiChips.Icon>
            <BedOutline />
          </MultiChips.Icon>
          <MultiChips.Label>{room}</MultiChips.Label>
        </MultiChips>
      ))}
    </View>
  );
};

/**
 * The second group is disabled as a whole, to show a chip that is both chosen and disabled. It
 * needs no callback because it takes no press.
 */
export const ChipsOfWhichOne = () => {
  const [room, setRoom] = useState('Studio');
  return (
    <View style={styles.row}>
      <SingleChips value={room} onSelectionChange={({ value }) => setRoom(value)}>
        {rooms.map((value) => (
          <SingleChips.View key={value} value={value} disabled={value === '3 or more'}>
            <SingleChips.View.Label>{value}</SingleChips.View.Label>
          </SingleChips.View>
        ))}
      </SingleChips>
      <SingleChips value="1" disabled>
        <SingleChips.View value="1">
          <SingleChips.View.Label>{rooms[1]}</SingleChips.View.Label>
        </SingleChips.View>
      </SingleChips>
    </View>
  );
};

/**
 * The chip for 3 or more is greyed yet can still be removed, since only a disabled group switches
 * off the close button.
 */
export const ChipsToRemove = () => {
  // `filter` copies, so the shared `rooms` list stays intact for the other examples. Removed chips
  // return only when this one is mounted anew.
  const [shown, setShown] = useState(rooms);
  return (
    <View style={styles.row}>
      <DeletableChips
        onSelectionChange={({ value }) => setShown(shown.filter((room) => room !== value))}
      >
        {shown.map((room) => (
          <DeletableChips.View key={room} value={room} disabled={room === '3 or more'}>
            <DeletableChips.View.Label>{room}</DeletableChips.View.Label>
          </DeletableChips.View>
        ))}
      </DeletableChips>
    </View>
  );
};

/**
 * The optional fields cover the variants: one line with a hint and one that is disabled.
 */
const intents = [
  { value: 'sale', label: 'For sale' },
  { value: 'rent', label: 'For rent', hint: 'By the month' },
  { value: 'room', label: 'Room', disabled: true },
];

/**
 * Leaving out `labelFirst` passes `undefined` on, which the radio turns into its default of
 * content first.
 */
const Radios = ({ labelFirst }: { labelFirst?: boolean }) => {
  const [intent, setIntent] = useState('sale');
  return (
    <RadioGroup value={intent} onValueChange={setIntent} labelFirst={labelFirst}>
      {intents.map(({ value, label, hint, disabled }) => (
        <RadioGroup.Radio key={value} value={value} disabled={disabled}>
          <View>
            <RadioGroup.Radio.Label>{label}</RadioGroup.Radio.Label>
            {hint && <RadioGroup.Radio.SecondaryText>{hint}</RadioGroup.Radio.SecondaryText>}
          </View>
        </RadioGroup.Radio>
      ))}
    </RadioGroup>
  );
};

/**
 * Each list has its own state, so choosing in one leaves the other alone.
 */
export const RadioGroups = () => (
  <View>
    <Radios />
    <Radios labelFirst={false} />
  </View>
);

const Toggle = ({ checked, label, hint, ...toggle }: SwitchProps & Texts) => {
  const [isOn, setOn] = useState(checked);
  const control = {
    ...toggle,
    checked: isOn,
    // The switch reports its value before the press, so `true` turns it off.
    onCheckedChange: (before: boolean) => setOn(!before),
  };
  return label ? (
    <Switch {...control}>
      <Switch.Label>{label}</Switch.Label>
      <Switch.SecondaryText>{hint}</Switch.SecondaryText>
    </Switch>
  ) : (
    <Switch {...control} />
  );
};

/**
 * A loading switch still takes presses, so the two marked as saving can be flipped; the disabled
 * ones cannot.
 */
export const Switches = () => (
  <View>
    <Toggle label="Email me new leads" hint="At most once an hour" />
    <View style={styles.row}>
      <Toggle aria-label="On" checked />
      <Toggle aria-label="Saving, off" isLoading />
      <Toggle aria-label="Saving, on" isLoading checked />
    </View>
    <View style={styles.row}>
      <Toggle aria-label="Disabled, off" disabled />
      <Toggle aria-label="Disabled, on" disabled checked />
    </View>
  </View>
);

/**
 * The icon elements are created once and shared by both tile examples, which is fine because React
 * elements are immutable. Only one entry has a badge, to show tiles with and without it side by
 * side.
 */
const homes = [
  { name: 'Apartment', icon: <BuildingOutline /> },
  { name: 'House', icon: <HomeDoorHouseOutline /> },
  { name: 'Room', icon: <BedOutline />, badge: 'New' },
];

/**
 * Room is disabled on its own in the first group, while the second group disables its tile from
 * above.
 */
export const TilesOfWhichOne = () => {
  const [home, setHome] = useState('House');
  return (
    <View style={styles.row}>
      <SingleTiles value={home} onSelectionChange={({ value }) => setHome(value)}>
        {homes.map(({ name, icon, badge }) => (
          <SingleTiles.View key={name} value={name} disabled={name === 'Room'}>
            {badge && <SingleTiles.View.Badge>{badge}</SingleTiles.View.Badge>}
            <SingleTiles.View.Icon>{icon}</SingleTiles.View.Icon>
            <SingleTiles.View.Label>{name}</SingleTiles.View.Label>
          </SingleTiles.View>
        ))}
      </SingleTiles>
      <SingleTiles value="House" disabled>
        <SingleTiles.View value="House">
          <SingleTiles.View.Label>{homes[1]?.name}</SingleTiles.View.Label>
        </SingleTiles.View>
      </SingleTiles>
    </View>
  );
};

const price = 'From S$450,000';

/**
 * No tile is disabled here, so Room can be pressed, unlike in the example with a single choice.
 */
export const TilesOfWhichSeveral = () => {
  // The hook accepts an absent `checked` because MultiTiles may report one; here `includes` always
  // supplies a boolean.
  const choice = useChosen('House');
  return (
    <View style={styles.row}>
      {homes.map(({ name, icon, badge }) => (
        <MultiTiles key={name} {...choice(name)}>
          {badge && <MultiTiles.Badge>{badge}</MultiTiles.Badge>}
          <MultiTiles.Icon>{icon}</MultiTiles.Icon>
          <MultiTiles.Label>{name}</MultiTiles.Label>
          <MultiTiles.SecondaryText>{price}</MultiTiles.SecondaryText>
        </MultiTiles>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
