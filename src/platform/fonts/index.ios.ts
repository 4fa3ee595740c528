import RegularItalic from '@expo-google-fonts/open-sans/400Regular_Italic/OpenSans_400Regular_Italic.ttf';
import { loadAsync } from 'expo-font';

/** iOS takes a face's name from its file, and this one calls itself OpenSans-Italic. */
export const loadFonts = (): void => {
  void loadAsync({ 'OpenSans-RegularItalic': RegularItalic });
};
