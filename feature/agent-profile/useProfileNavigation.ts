import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

/** Leads to the screens of the feature, by the names in `Screen`. */
export const useProfileNavigation = useNavigation<NativeStackNavigationProp<ParamListBase>>;
