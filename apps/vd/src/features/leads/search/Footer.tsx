import { Loader } from '@vd/kit/loader';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';

/** More suggestions are on the way. */
export const Footer = () => (
  <View style={useTheme().leadsSearchFooter.container}>
    <Loader />
  </View>
);
