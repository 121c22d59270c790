import type { Outside } from './outside';

export type Work = (...values: any[]) => any;
export type Modules = Record<string, object>;

/** A value from outside as the engine's own: its lists and records must be of the kind that the app compares them with. */
export const own = <Value>(value: Value): Value => (value === undefined ? value : JSON.parse(JSON.stringify(value)));

/** Something that the app holds and that tells it news. */
export class Shared {
  private listeners: [string, Work][] = [];

  addListener(event: string, listener: Work) {
    const entry: [string, Work] = [event, listener];
    this.listeners.push(entry);
    return { remove: () => void (this.listeners = this.listeners.filter((other) => other !== entry)) };
  }
  removeListener(event: string, listener: Work) {
    this.listeners = this.listeners.filter((entry) => entry[0] !== event || entry[1] !== listener);
  }
  removeAllListeners(event: string) {
    this.listeners = this.listeners.filter(([other]) => other !== event);
  }
  emit(event: string, ...values: unknown[]) {
    for (const [wanted, listener] of this.listeners) if (wanted === event) listener(...values);
  }
  release() {}
}

/**
 * Answers the app's search for native modules. A module or a function that isn't there ends the app on a phone, so each one
 * that is asked for has to be written down: in full, as one that does nothing to be seen here, or as one that phones lack, too.
 */
export function shelf({ fault }: Outside, { written, quiet, lacking }: { written: Modules; quiet: string; lacking: string }) {
  const [silent, absent] = [quiet, lacking].map((names) => new Set(names.split(/\s+/)));
  const taken = new Map<string, object>();
  return (name: string) => {
    if (absent!.has(name)) return undefined;
    if (!written[name] && !silent!.has(name)) return fault('missing', name);
    if (!taken.has(name)) {
      const get = (module: any, member: string | symbol) => {
        // Code asks anything whether it is a promise, and constants in capitals are an iPhone's.
        if (typeof member === 'symbol' || member in module || /^(then|toJSON|[A-Z_]+)$/.test(member)) return module[member];
        return silent!.has(name) ? () => undefined : fault('missing', `${name}.${member}`);
      };
      taken.set(name, new Proxy(written[name] ?? {}, { get }));
    }
    return taken.get(name);
  };
}
