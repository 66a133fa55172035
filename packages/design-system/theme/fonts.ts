import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Mulish_400Regular } from '@expo-google-fonts/mulish/400Regular';
import { Mulish_600SemiBold } from '@expo-google-fonts/mulish/600SemiBold';
import { Poppins_400Regular } from '@expo-google-fonts/poppins/400Regular';
import { Poppins_600SemiBold } from '@expo-google-fonts/poppins/600SemiBold';

/** The fonts under the names that the type scales use. */
export const fonts = {
  'Poppins-SemiBold': Poppins_600SemiBold,
  'Poppins-Regular': Poppins_400Regular,
  'Inter-Regular': Inter_400Regular,
  'Mulish-SemiBold': Mulish_600SemiBold,
  'Mulish-Regular': Mulish_400Regular,
};
