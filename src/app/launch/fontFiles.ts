import { BerkshireSwash_400Regular } from '@expo-google-fonts/berkshire-swash';
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_400Regular_Italic } from '@expo-google-fonts/inter/400Regular_Italic';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { Fonts } from '#/components/global/theme/fonts';

export const fontFiles = {
  [Fonts.regular]: Inter_400Regular,
  [Fonts.medium]: Inter_500Medium,
  [Fonts.semiBold]: Inter_600SemiBold,
  [Fonts.bold]: Inter_700Bold,
  [Fonts.italic]: Inter_400Regular_Italic,
  [Fonts.berkshireSwashRegular]: BerkshireSwash_400Regular,
};
