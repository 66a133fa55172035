import { Colors } from '@vd/base/theme/Colors';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import type { LibraryFloorPlanEntry } from './LibraryFloorPlanEntry';

interface UnitInfoProps {
  id: string;
  unit: Pick<LibraryFloorPlanEntry, 'bed' | 'bath' | 'floor_area'>;
}

/** The rooms and the area of a type of unit, in one line on a dark ground. */
export function UnitInfo({ id, unit: { bed, bath, floor_area } }: UnitInfoProps) {
  const { value, unit = '' } = floor_area?.from ?? {};
  const { Bedrooms, Bathroom } = IconDeskora.icons;
  const features = [
    { key: 'bedrooms', text: bed, icon: Bedrooms },
    { key: 'bathrooms', text: bath, icon: Bathroom },
    { key: 'area', text: value && `${value} ${unit}`.toLowerCase(), icon: undefined },
  ].filter(({ text }) => text);
  return (
    <Text
      id={`${id}-size-unit-info-text`}
      type={Text.types.Caption}
      numberOfLines={1}
      ellipsizeMode="tail"
      style={styles.text}
    >
      {features.map(({ key, text, icon }, index) => (
        <Fragment key={key}>
          {index > 0 && ' • '}
          {text}
          {icon && ' '}
          {icon && (
            <IconDeskora {...injectViewId(`${id}-${key}-icon`)} name={icon} style={styles.text} />
          )}
        </Fragment>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({ text: { color: Colors.white } });
