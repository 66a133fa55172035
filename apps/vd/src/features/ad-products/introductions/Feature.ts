import type { Country, SupportedLocale } from '@vd/base/constants/markets';
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

/** What a listing gains by a product. */
export interface Feature {
  title: string;
  detail: string;
  img: ComponentType<SvgProps>;
}

/** In the languages of each market. */
export type Features = Record<Country, Partial<Record<SupportedLocale, readonly Feature[]>>>;
