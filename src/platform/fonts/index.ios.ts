import LightItalic from '@expo-google-fonts/open-sans/300Light_Italic/OpenSans_300Light_Italic.ttf';
import RegularItalic from '@expo-google-fonts/open-sans/400Regular_Italic/OpenSans_400Regular_Italic.ttf';
import SemiBoldItalic from '@expo-google-fonts/open-sans/600SemiBold_Italic/OpenSans_600SemiBold_Italic.ttf';
import BoldItalic from '@expo-google-fonts/open-sans/700Bold_Italic/OpenSans_700Bold_Italic.ttf';
import ExtraBoldItalic from '@expo-google-fonts/open-sans/800ExtraBold_Italic/OpenSans_800ExtraBold_Italic.ttf';
import { loadAsync } from 'expo-font';

/**
 * The installed application contains the upright faces. The italic ones are loaded here, as families of their own,
 * because iOS draws an installed italic face upright unless the text also sets an italic style.
 */
export function loadFonts(): void {
  loadAsync({
    'OpenSans-LightItalic': LightItalic,
    'OpenSans-RegularItalic': RegularItalic,
    'OpenSans-SemiBoldItalic': SemiBoldItalic,
    'OpenSans-BoldItalic': BoldItalic,
    'OpenSans-ExtraBoldItalic': ExtraBoldItalic,
  }).catch(() => undefined);
}
