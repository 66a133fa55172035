import { fireEvent, render, screen } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import { useState } from 'react';
import { Animated, ScrollView, Text } from 'react-native';
import type { ScrollableTabsProps } from './ScrollableTabs';
import { ScrollableTabs } from './ScrollableTabs';
import type { TabBarProps } from './TabBar';
import { TabBar } from './TabBar';
import type { TabRoute } from './TabRoute';

const routes: TabRoute[] = [
  { key: 'rent', title: 'Rent' },
  { key: 'sale', title: 'Sale', accessibilityLabel: 'For sale' },
  { key: 'sold', title: 'Sold', testID: 'sold-tab' },
];

const Screen = ({ onIndexChanged }: Pick<ScrollableTabsProps, 'onIndexChanged'>) => {
  const [index, setIndex] = useState(0);
  return (
    <ScrollableTabs
      index={index}
      onIndexChanged={(next) => {
        onIndexChanged(next);
        setIndex(next);
      }}
      routes={routes}
      renderScene={({ route }) => <Text>{`Listings: ${route.title}`}</Text>}
    />
  );
};

test('a press shows a page, which is drawn only then', () => {
  const changes = jest.fn();
  render(<Screen onIndexChanged={changes} />);
  expect(screen.queryByText('Listings: Sale')).toBeNull();

  fireEvent.press(screen.getByRole('tab', { name: 'For sale' }));

  expect(changes.mock.calls).toEqual([[1]]);
  expect(screen.getByText('Listings: Sale')).toBeVisible();
  expect(screen.getByRole('tab', { selected: true, name: 'For sale' })).toBeVisible();
});

const showBar = (props: Partial<TabBarProps> = {}) => {
  const jumpTo = jest.fn();
  render(
    <localeContext.Provider value={{ locale: 'en', formatMessage: ({ id }) => id }}>
      <TabBar
        navigationState={{ index: 0, routes }}
        position={new Animated.Value(0).interpolate({ inputRange: [0, 1], outputRange: [0, 1] })}
        layout={{ width: 360, height: 600 }}
        jumpTo={jumpTo}
        {...props}
      />
    </localeContext.Provider>,
  );
  return jumpTo;
};

test('who handles the press of a tab may keep the page', () => {
  const jumpTo = showBar({
    onTabPress: (press) => press.route.key === 'sale' && press.preventDefault(),
  });

  fireEvent.press(screen.getByRole('tab', { name: 'For sale' }));
  fireEvent.press(screen.getByRole('tab', { name: 'sold-tab' }));

  expect(jumpTo.mock.calls).toEqual([['sold']]);
});

test('an arrow stands at each end beyond which there are more than 50 px of tabs', () => {
  showBar();
  const strip = screen.getByRole('tab', { name: 'Rent' });
  const arrows = () =>
    screen
      .queryAllByRole('button', { name: /^kit\.tabs/ })
      .map((arrow) => arrow.props.accessibilityLabel);
  const scrollTo = (x: number) =>
    fireEvent.scroll(strip, {
      nativeEvent: {
        contentOffset: { x, y: 0 },
        contentSize: { width: 660, height: 64 },
        layoutMeasurement: { width: 360, height: 64 },
      },
    });
  expect(arrows()).toEqual([]);

  fireEvent(strip, 'contentSizeChange', 660, 64);
  expect(arrows()).toEqual(['kit.tabs_right']);
  scrollTo(51);
  expect(arrows()).toEqual(['kit.tabs_left', 'kit.tabs_right']);
  scrollTo(250);
  expect(arrows()).toEqual(['kit.tabs_left']);
});

test('a strip that was on a covered page is scrolled again once it is seen', () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockImplementation();
  showBar();
  const strip = screen.UNSAFE_getByProps({ accessibilityRole: 'tablist', horizontal: true });
  const layOut = (width: number) =>
    fireEvent(strip, 'layout', { nativeEvent: { layout: { width, height: 64 } } });
  layOut(0);
  scrollTo.mockClear();
  layOut(360);
  expect(scrollTo.mock.calls).toEqual([[{ x: 0, animated: true }]]);
});
