/*
 * Shows both kinds of tab bar with a selection that responds to presses. Bar and Pills hold the
 * selected id in state and hand it down with its setter, and the samples map the same lists of
 * homes and districts onto tabs.
 */
import { BedOutline, BuildingOutline, HomeDoorHouseOutline } from '@tessel/icons';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Tabs, type TabsProps } from './Tabs';
import { TabsBackground, type TabsBackgroundProps } from './TabsBackground';

const homes = [
  { id: 'apartment', label: 'Apartment', icon: BuildingOutline },
  { id: 'house', label: 'House', icon: HomeDoorHouseOutline },
  { id: 'room', label: 'Room', icon: BedOutline, disabled: true },
];

const Bar = (props: TabsProps<string>) => {
  const [selected, setSelected] = useState('apartment');
  return <Tabs selectedTabId={selected} onChange={setSelected} {...props} />;
};

export const Labels = () => (
  <Bar>
    {homes.map(({ id, label, disabled }) => (
      <Tabs.Tab key={id} id={id} label={label} disabled={disabled} />
    ))}
  </Bar>
);

export const IconsAndLabels = () => (
  <View style={styles.column}>
    {(['label-focused', 'icon-focused'] as const).map((variant) => (
      <Bar key={variant} variant={variant}>
        {homes.map((home) => (
          <Tabs.Tab key={home.id} {...home} />
        ))}
      </Bar>
    ))}
  </View>
);

/**
 * The 24 characters of the third name go past the twenty at which a tab cuts its label.
 */
const districts = ['Apartment', 'Bukit Timah', 'Marine Parade and Katong', 'Novena', 'Orchard'];

/**
 * Lowercasing the label gives the first tab the id apartment, which matches the initial selection.
 */
export const MoreThanFit = () => (
  <Bar>
    {districts.map((label) => (
      <Tabs.Tab key={label} id={label.toLowerCase()} label={label} />
    ))}
  </Bar>
);

const Pills = ({
  initial = 'apartment',
  ...bar
}: TabsBackgroundProps<string> & { initial?: string }) => {
  const [selected, setSelected] = useState(initial);
  return <TabsBackground selectedTabId={selected} onChange={setSelected} {...bar} />;
};

/**
 * The second bar starts on room, a disabled tab, and so shows the inactive pill. The last holds
 * five tabs of at least 120 points, 600 or more in total, with scrolling on.
 */
export const Background = () => (
  <View style={styles.column}>
    {['apartment', 'room'].map((selected) => (
      <Pills key={selected} initial={selected}>
        {homes.map(({ id, label, disabled }) => (
          <TabsBackground.Tab key={id} id={id} label={label} disabled={disabled} />
        ))}
      </Pills>
    ))}
    <Pills scrollEnabled>
      {districts.map((label) => (
        <TabsBackground.Tab key={label} id={label.toLowerCase()} label={label} fixWidth={120} />
      ))}
    </Pills>
  </View>
);

const styles = StyleSheet.create({ column: { gap: 16 } });
