import type { Device, NativeModule } from './device.ts';

type Answer = (...values: never[]) => unknown;

/** Scripts look for these properties on any object, so a missing one is no fault. */
const probes = ['then', 'toJSON', '$$typeof', '__esModule'];

/** Each of its many functions reads one flag, and without an answer React Native takes the flag's default. */
const featureFlags = 'NativeReactNativeFeatureFlagsCxx';

const isClass = (member: object) => Object.hasOwn(member, 'prototype');

/** Stands between the application and the fakes. A native function is named "Module.function". */
export class Switchboard {
  /**
   * Modules that a script looked for and that don't exist. Many are optional, so they are only listed to explain a
   * failure.
   */
  readonly absent = new Set<string>();
  readonly answers = new Map<string, Answer>();
  #calls: { name: string; values: unknown[] }[] = [];
  #device: Device;

  constructor(device: Device) {
    this.#device = device;
  }

  asked(name: string): unknown[][] {
    return this.#calls.filter((call) => call.name === name).map(({ values }) => values);
  }

  connect(modules: Record<string, NativeModule>): Record<string, NativeModule> {
    const watched = Object.fromEntries(Object.entries(modules).map(([name, fake]) => [name, this.#watch(name, fake)]));
    return new Proxy(watched, {
      get: (_, name: string) => {
        if (!watched[name]) this.absent.add(String(name));
        return watched[name];
      },
    });
  }

  #watch(module: string, fake: NativeModule): NativeModule {
    return new Proxy(fake, {
      get: (_, key) => {
        if (typeof key !== 'string' || probes.includes(key)) return Reflect.get(fake, key);
        if (module === featureFlags) return () => undefined;
        const name = `${module}.${key}`;
        // Reported instead of thrown, because the application would treat an error as a refusal and carry on.
        const member = key in fake ? fake[key] : () => void this.#device.problems.push(`${name} has no fake.`);
        if (typeof member !== 'function' || isClass(member)) return member;
        return (...values: unknown[]) => {
          this.#calls.push({ name, values });
          return Reflect.apply(this.answers.get(name) ?? member, fake, values);
        };
      },
    });
  }
}
