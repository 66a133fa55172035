import { Divider } from '@tessel/divider';
import { FlatList } from 'react-native';
import { toTitleCase } from '../formatting';
import { useTexts } from '../useTexts';
import { AreaItem } from './AreaItem';

interface Props {
  cities: string[];
  /** Nothing stands for all of them. */
  selectedCity?: string;
  onSelectCity: (city?: string) => void;
}

export function AreaList({ cities, selectedCity, onSelectCity }: Props) {
  const t = useTexts();
  return (
    <FlatList
      data={cities}
      extraData={selectedCity}
      keyExtractor={(city) => city}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={
        <>
          <AreaItem
            label={t('search.allArea')}
            selected={selectedCity === undefined}
            onPress={() => onSelectCity()}
          />
          <Divider />
        </>
      }
      renderItem={({ item }) => (
        <AreaItem
          label={toTitleCase(item)}
          selected={item === selectedCity}
          onPress={() => onSelectCity(item)}
        />
      )}
    />
  );
}
