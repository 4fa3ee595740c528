/*
 * Grants each Android permission on request and remembers it per device. Other fakes can add to
 * the same set or delete from it, and a later check sees that.
 */
import { type Fake, kept } from '../device.ts';

/** What Android has allowed, such as "android.permission.POST_NOTIFICATIONS". The member allows whatever is asked. */
export const androidPermissions = kept(() => new Set<string>());

export const fake: Fake = (device) => ({
  turbo: {
    PermissionsAndroid: {
      checkPermission: async (name: string) => androidPermissions(device).has(name),
      requestMultiplePermissions: async (names: string[]) => {
        for (const name of names) androidPermissions(device).add(name);
        // Two names give an object with two keys, each "granted".
        return Object.fromEntries(names.map((name) => [name, 'granted']));
      },
      requestPermission: async (name: string) => {
        androidPermissions(device).add(name);
        return 'granted';
      },
    },
  },
});
