import { CheckboxGroup } from '@vd/kit/CheckboxGroup';
import { useState } from 'react';

const options = [
  { code: 'pool', description: 'Swimming pool' },
  { code: 'gym', description: 'Gym' },
  { code: 'bbq', description: 'Barbecue pits' },
];

export function Facilities() {
  const [codes, setCodes] = useState(['gym']);
  return (
    <CheckboxGroup
      options={options}
      selectedCodes={codes}
      onItemPress={(code) =>
        setCodes((now) => (now.includes(code) ? now.filter((one) => one !== code) : [...now, code]))
      }
    />
  );
}
