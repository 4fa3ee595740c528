import Light from '@expo-google-fonts/open-sans/300Light/OpenSans_300Light.ttf';
import LightItalic from '@expo-google-fonts/open-sans/300Light_Italic/OpenSans_300Light_Italic.ttf';
import Regular from '@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf';
import RegularItalic from '@expo-google-fonts/open-sans/400Regular_Italic/OpenSans_400Regular_Italic.ttf';
import SemiBold from '@expo-google-fonts/open-sans/600SemiBold/OpenSans_600SemiBold.ttf';
import SemiBoldItalic from '@expo-google-fonts/open-sans/600SemiBold_Italic/OpenSans_600SemiBold_Italic.ttf';
import Bold from '@expo-google-fonts/open-sans/700Bold/OpenSans_700Bold.ttf';
import BoldItalic from '@expo-google-fonts/open-sans/700Bold_Italic/OpenSans_700Bold_Italic.ttf';
import ExtraBold from '@expo-google-fonts/open-sans/800ExtraBold/OpenSans_800ExtraBold.ttf';
import ExtraBoldItalic from '@expo-google-fonts/open-sans/800ExtraBold_Italic/OpenSans_800ExtraBold_Italic.ttf';

const faces = {
  Light,
  LightItalic,
  Regular,
  RegularItalic,
  SemiBold,
  SemiBoldItalic,
  Bold,
  BoldItalic,
  ExtraBold,
  ExtraBoldItalic,
};

/** The browser fetches a face when a text first uses it, and draws that text in its own typeface until then. */
export function loadFonts(): void {
  const style = document.createElement('style');
  style.textContent = Object.entries(faces)
    .map(([face, file]) => `@font-face{font-family:"OpenSans-${face}";src:url("${file}");font-display:swap}`)
    .join('');
  document.head.append(style);
}
