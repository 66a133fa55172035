import { Text } from '@vd/kit/text/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScrollableTabsProps } from './ScrollableTabs';
import { ScrollableTabs } from './ScrollableTabs';

const Tabs = ({
  titles,
  first = 0,
  ...tabs
}: { titles: string[]; first?: number } & Partial<ScrollableTabsProps>) => {
  const [index, setIndex] = useState(first);
  const [routes] = useState(() => titles.map((title) => ({ key: title, title })));
  return (
    <View style={styles.screen}>
      <ScrollableTabs
        {...tabs}
        index={index}
        onIndexChanged={setIndex}
        routes={routes}
        renderScene={({ route }) => <Text style={styles.page}>{`All about ${route.title}`}</Text>}
      />
    </View>
  );
};

const many = ['Overview', 'Price history', 'Transactions', 'Nearby', 'Mortgage'];

export const Many = () => <Tabs titles={many} />;
export const LastSelected = () => <Tabs titles={many} first={4} isSearchVisible={false} />;
export const Few = () => (
  <Tabs
    titles={['Rent', 'Sale']}
    isSearchDisabled
    renderTabBarFooter={() => <Text type="caption">12 listings</Text>}
  />
);

const styles = StyleSheet.create({ screen: { height: 160 }, page: { padding: 16 } });
