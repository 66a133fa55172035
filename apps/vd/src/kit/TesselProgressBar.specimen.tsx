import { Button } from '@vd/kit/Button';
import { TesselProgressBar } from '@vd/kit/TesselProgressBar';
import { useState } from 'react';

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
