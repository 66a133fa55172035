import { Button } from '@vd/kit/Button';
import { TesselHeader } from '@vd/kit/TesselHeader';
import { View } from 'react-native';

export const Headers = () => (
  <View style={{ gap: 16 }}>
    <TesselHeader title="Search by agent" />
    <TesselHeader
      title="Find owners who may sell their flat in Marine Parade"
      variant="default"
      rightActions={<Button type="bordered" title={{ name: 'Help' }} />}
    />
  </View>
);
