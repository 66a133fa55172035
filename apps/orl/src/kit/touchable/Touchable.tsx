import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

/** Whatever an agent can press. */
export const Touchable = (props: TouchableOpacityProps) => (
  <TouchableOpacity role="button" activeOpacity={0.5} {...props} />
);
