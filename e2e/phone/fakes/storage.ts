import { type Fake, kept, silentAsync } from '../device.ts';
import { SharedObject } from '../expo.ts';

export const storedValues = kept(() => new Map<string, string>());

/** On a full phone nothing can be written or removed, here and in the keychain. */
export const disk = kept(() => ({ isFull: false }));

/** A key whose value can't be read for the moment. */
export const unreadable = kept(() => ({ key: '' }));

/** Only the few statements that the library's key-value store makes. */
function execute(values: Map<string, string>, sql: string, key: string, value: string): unknown[][] {
  if (sql.startsWith('PRAGMA')) return [[1]];
  if (sql.startsWith('SELECT key')) return [...values.keys()].map((name) => [name]);
  if (sql.startsWith('SELECT value')) return values.has(key) ? [[values.get(key)]] : [];
  if (sql.startsWith('INSERT')) values.set(key, value);
  else if (sql.startsWith('DELETE')) values.delete(key);
  else throw new Error(`The statement "${sql}" has no fake.`);
  return [];
}

export const fake: Fake = (device, native) => {
  class NativeStatement extends SharedObject {
    sql = '';
    rows: unknown[][] = [];

    async runAsync(_database: unknown, values: Record<number, string>) {
      if (disk(device).isFull && /^(INSERT|DELETE)/.test(this.sql)) throw native.error('ERR_INTERNAL_SQLITE_ERROR');
      if (values[0] === unreadable(device).key && /^SELECT/.test(this.sql))
        throw native.error('ERR_INTERNAL_SQLITE_ERROR');
      this.rows = execute(storedValues(device), this.sql, values[0], values[1]);
      return { changes: 1, firstRowValues: this.rows.shift() ?? [] };
    }

    async stepAsync() {
      return this.rows.shift() ?? null;
    }

    async getAllAsync() {
      return this.rows;
    }

    async getColumnNamesAsync() {
      return this.sql.match(/^\w+ (\w+)/)?.slice(1);
    }

    async finalizeAsync() {}
  }

  class NativeDatabase extends SharedObject {
    async initAsync() {}

    async execAsync() {}

    async prepareAsync(statement: NativeStatement, sql: string) {
      statement.sql = sql;
    }
  }

  return {
    expo: {
      ExpoSQLite: {
        ...silentAsync('ensureDatabasePathExistsAsync'),
        defaultDatabaseDirectory: '/data',
        NativeDatabase,
        NativeStatement,
      },
    },
  };
};
