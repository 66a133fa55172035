import type { ComponentType } from 'react';
import { Image } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import agriculture from '../assets/images/agriculture-placeholder.png';
import land from '../assets/images/land-placeholder.png';
import type { Sector } from '../vocabulary/propertyTypes';
import { CommercialPlaceholder, IndustrialPlaceholder, ResidentialPlaceholder } from './pictures';

interface Props extends Pick<SvgProps, 'width' | 'height'> {
  sector?: Sector;
}

/** Sizes may come as numeric texts, which a bitmap does not take. */
const Bitmap = ({ source, width, height }: Props & { source: number }) => (
  <Image source={source} style={{ width: Number(width), height: Number(height) }} />
);

const pictures: Record<Sector, ComponentType<Props>> = {
  RESIDENTIAL: ResidentialPlaceholder,
  COMMERCIAL: CommercialPlaceholder,
  INDUSTRIAL: IndustrialPlaceholder,
  LAND: (size) => <Bitmap source={land} {...size} />,
  AGRICULTURE: (size) => <Bitmap source={agriculture} {...size} />,
};

/** Stands for a project, of which there are no photos. */
export function KelpioImagePlaceholder({ sector = 'RESIDENTIAL', ...size }: Props) {
  const Picture = pictures[sector] ?? ResidentialPlaceholder;
  return <Picture {...size} />;
}
