import { useState } from 'react';
import { View } from 'react-native';
import { DEFAULT_SELECT_ALL_CODE, MultiselectList } from './MultiselectList';

const data = [
  { code: DEFAULT_SELECT_ALL_CODE, description: 'All stations' },
  { code: 'NS24', description: 'Dhoby Ghaut', colors: ['#D42E12', '#9900AA', '#FA9E0D'] },
  { code: 'EW21', description: 'Buona Vista', colors: ['#009645', '#FA9E0D'] },
  {
    code: 'DT1',
    description: 'Bukit Panjang, where the light rail begins its round through the estates',
    colors: ['#005EC4'],
  },
  { code: 'BP8', description: 'Pending' },
];

export function Stations() {
  const [codes, setCodes] = useState([DEFAULT_SELECT_ALL_CODE, 'EW21']);
  return (
    <View style={{ height: 420 }}>
      <MultiselectList
        data={data}
        selectedCodes={codes}
        isPartiallySelected={codes.length < data.length}
        shouldIncludeBottomInset={false}
        onItemPress={({ code }) =>
          setCodes(codes.includes(code) ? codes.filter((one) => one !== code) : [...codes, code])
        }
      />
    </View>
  );
}
