import { Button } from '@vd/kit/button';
import { HorizontalListItem } from '@vd/kit/horizontal-list-item';
import { TesselProgressBar } from '@vd/kit/tessel-progress-bar';
import { TesselTabs } from '@vd/kit/tessel-tabs';
import { TypewriterText } from '@vd/kit/typewriter-text';
import { useState } from 'react';
import { View } from 'react-native';
import { TesselHeader } from '.';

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

export const Progress = () => {
  const [percentage, setPercentage] = useState(50);
  return (
    <>
      <TesselProgressBar percentage={0} />
      <TesselProgressBar percentage={percentage} />
      <TesselProgressBar percentage={100} />
      <Button
        title={{ name: 'Next step' }}
        onPress={() => setPercentage((percentage + 25) % 125)}
      />
    </>
  );
};

const items = [{ text: 'Listings' }, { text: 'Enquirers' }];
export const Tabs = () => {
  const [selected, setSelected] = useState(0);
  return (
    <>
      <TesselTabs items={items} selectedIndex={selected} onTabChange={setSelected} />
      <TesselTabs items={items} selectedIndex={0} isDisabled />
    </>
  );
};

export const Fields = () => (
  <View>
    <HorizontalListItem title="Distance" displayValue="1 km (12 min)" />
    <HorizontalListItem title="Listed within" />
  </View>
);

const summary = ['Prices rose by 4% in a year.', 'Three flats of this size were sold in May.'];
export const Summary = () => (
  <>
    <TypewriterText text={summary} typeDelay={10} typography="body/xs" />
    <TypewriterText text={summary[0] ?? ''} startAnimation={false} typography="body/xs" />
  </>
);
