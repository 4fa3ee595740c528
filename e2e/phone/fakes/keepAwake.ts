import { type Fake, kept } from '../device.ts';

export const screenLight = kept(() => ({ staysOn: (): boolean => false }));

/** On iOS the screen stays on while the library holds a tag, and on Android while our own view is in front. */
export const fake: Fake = (device, { screen }) => {
  const tags = new Set<string>();
  const isHeld = () => screen.views().some(({ name }) => name.startsWith('ViewManagerAdapter_CallSupport'));
  screenLight(device).staysOn = device.os === 'ios' ? () => tags.size > 0 : isHeld;
  if (device.os === 'android') return {};
  return {
    expo: {
      ExpoKeepAwake: {
        activate: async (tag: string) => void tags.add(tag),
        deactivate: async (tag: string) => void tags.delete(tag),
      },
    },
  };
};
