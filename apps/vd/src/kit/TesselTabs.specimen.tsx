import { TesselTabs } from '@vd/kit/TesselTabs';
import { useState } from 'react';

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
