import { StoreProvider } from '@vd/domain/StoreProvider';
import { useState } from 'react';
import { View } from 'react-native';
import { DiscreteSlider } from './DiscreteSlider';
import { Slider } from './Slider';

const priorities = ['Low', 'Medium', 'High', 'Top'].map((stepLabel) => ({
  stepLabel,
  label: `${stepLabel} Priority`,
}));

const Priority = ({ first }: { first: number }) => {
  const [index, setIndex] = useState(first);
  return (
    <DiscreteSlider
      id="priority"
      data={priorities}
      values={[index]}
      max={priorities.length - 1}
      onValueChanged={setIndex}
    />
  );
};

const Budget = ({ first, min = 5, max = 500 }: { first: number; min?: number; max?: number }) => {
  const [budget, setBudget] = useState(first);
  return (
    <DiscreteSlider
      id="budget"
      values={[budget]}
      min={min}
      max={max}
      onValueChanged={setBudget}
      withLabelIcon
      displayStartEndLabel
    />
  );
};

export const Steps = () => (
  <StoreProvider>
    {[0, 1, 3].map((index) => (
      <Priority key={index} first={index} />
    ))}
  </StoreProvider>
);

export const Amounts = () => (
  <StoreProvider>
    {[5, 120, 500].map((amount) => (
      <Budget key={amount} first={amount} />
    ))}
    <Budget first={0} min={0} max={0} />
  </StoreProvider>
);

export const Range = () => {
  const [values, setValues] = useState([3, 7]);
  return (
    <View style={{ padding: 24, paddingTop: 48 }}>
      <Slider values={values} onValuesChangeFinish={setValues} enableLabel snapped />
      <Slider values={[4]} enabledOne={false} />
    </View>
  );
};

export const Upright = () => {
  const [values, setValues] = useState([3, 7]);
  return (
    <View style={{ height: 280, justifyContent: 'center' }}>
      <Slider vertical values={values} onValuesChangeFinish={setValues} enableSliderClick />
    </View>
  );
};
