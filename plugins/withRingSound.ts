import { copyFile, mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

const SOUND = 'telecare_notification';

/** Gives Android the sound of a call. It is looked up by name, so the shrinker must be told to keep it. */
export const withRingSound: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    async (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      const raw = join(platformProjectRoot, 'app/src/main/res/raw');
      await mkdir(raw, { recursive: true });
      await copyFile(join(projectRoot, `src/assets/sounds/${SOUND}.ogg`), join(raw, `${SOUND}.ogg`));
      const keep = `<resources xmlns:tools="http://schemas.android.com/tools" tools:keep="@raw/${SOUND}" />\n`;
      await writeFile(join(raw, 'ring_sound_keep.xml'), keep);
      return mod;
    },
  ]);
