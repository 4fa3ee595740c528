/*
 * Hands back an asset's address unchanged, accepts fonts to load and lists none as loaded.
 */
import { type Fake, silentAsync } from '../device.ts';

export const fake: Fake = () => ({
  expo: {
    ExpoAsset: { downloadAsync: async (address: string) => address },
    ExpoFontLoader: { ...silentAsync('loadAsync'), getLoadedFonts: () => [] },
    ExpoFontUtils: {},
  },
});
