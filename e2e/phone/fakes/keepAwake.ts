import { type Fake, kept } from '../device.ts';

/** The screen stays on while it holds a tag. */
export const awake = kept(() => new Set<string>());

export const fake: Fake = (device) => {
  const tags = awake(device);
  tags.clear();
  return {
    expo: {
      ExpoKeepAwake: {
        activate: async (tag: string) => void tags.add(tag),
        deactivate: async (tag: string) => void tags.delete(tag),
      },
    },
  };
};
