import { CrossedLargeCloseOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { View } from 'react-native';
import { Header } from './Header';

const leave = () => undefined;

export const Headers = () => (
  <View style={{ gap: 8 }}>
    <Header title="Title of the page" onLeave={leave}>
      <Text typography="label/m">Save</Text>
    </Header>
    <Header title="Zippon" icon={CrossedLargeCloseOutline} onLeave={leave} />
    <Header title="A long name of a page that does not fit into one line" onLeave={leave} />
    <Header title="Without a way back" />
    <Header title="Photos and videos" isDark onLeave={leave} />
  </View>
);
