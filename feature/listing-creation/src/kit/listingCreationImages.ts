import type { ImageRequireSource } from 'react-native';

/** The pictures of the feature. */
export const listingCreationImages: Record<
  'mapPinHome' | 'noData' | 'noLeads' | 'vdOrlLogo' | 'photoGuideLCV3',
  ImageRequireSource
> = {
  mapPinHome: require('./images/map_pin.png'),
  noData: require('./images/no_data.png'),
  noLeads: require('./images/no_leads.png'),
  vdOrlLogo: require('./images/vd_orl_logo.png'),
  photoGuideLCV3: require('./images/photo_guide.png'),
};
