import { Text } from '@tessel/text';
import type { ViewProps } from 'react-native';
import { MapPinContainer } from './MapPinContainer';

interface Props extends Pick<ViewProps, 'onLayout'> {
  text: string;
  isSelected?: boolean;
}

/** Stands for several listings, and says for how many. */
export function MapPin({ text, isSelected, onLayout }: Props) {
  const size = isSelected ? 52 : 32;
  return (
    <MapPinContainer color="fill/brand/blue" height={size} width={size} onLayout={onLayout}>
      <Text typography={isSelected ? 'label/l' : 'label/s'} color="text/active/tertiary">
        {text}
      </Text>
    </MapPinContainer>
  );
}
