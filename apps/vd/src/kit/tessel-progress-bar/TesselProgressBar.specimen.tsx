import { Button } from '@vd/kit/button';
import { useState } from 'react';
import { TesselProgressBar } from '.';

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
