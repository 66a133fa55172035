import type { Icon } from '@tabler/icons-react-native';
import IconBrandFacebookFilled from '@tabler/icons-react-native/IconBrandFacebookFilled';
import IconBrandInstagram from '@tabler/icons-react-native/IconBrandInstagram';
import IconBrandLinkedinFilled from '@tabler/icons-react-native/IconBrandLinkedinFilled';
import IconBrandTiktokFilled from '@tabler/icons-react-native/IconBrandTiktokFilled';
import IconBrandYoutubeFilled from '@tabler/icons-react-native/IconBrandYoutubeFilled';
import type { TesselIcon } from '@tessel/icons';
import { View } from 'react-native';

/** A logo keeps its own colour. */
const logo =
  (Drawing: Icon, color: string): TesselIcon =>
  ({ width = 24, height = 24, style, testID }) => (
    <View style={[{ width, height }, style]} testID={testID}>
      <Drawing width={width} height={height} color={color} />
    </View>
  );

export const YoutubeLogo = logo(IconBrandYoutubeFilled, '#FF0000');
export const InstagramLogo = logo(IconBrandInstagram, '#D62976');
export const TiktokLogo = logo(IconBrandTiktokFilled, '#000000');
export const FacebookLogo = logo(IconBrandFacebookFilled, '#1877F2');
export const LinkedinLogo = logo(IconBrandLinkedinFilled, '#0A66C2');
