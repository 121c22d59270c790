/**
 * The app's own Android script on a phone without glass: what Java and Kotlin do for it stands in `engine/`. So tests meet what
 * no browser shows, such as a missing native module or a connection that breaks as it does on phones. Pages in web views don't
 * run here, and nothing has a size.
 */
import { readFileSync } from 'node:fs';
import { createRequire, SourceMap } from 'node:module';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { compileFunction, createContext, Script, type Context } from 'node:vm';
import { ModuleKind, ScriptTarget, transpile } from 'typescript';
import { exampleParents } from '../../service/families';
import { editionFolder } from '../../tools/editions';
import { root } from '../../tools/project';
import { test as base } from '../app';
import type * as Engine from './engine/engine';
import type { Device, Outside, Reply, Request } from './engine/outside';
import { textOf, type View } from './engine/views';

export { expect } from '../app';

type Send = Outside['send'];

interface Conditions {
  /** An earlier phone's: the app starts once more, as after the system has ended it. */
  device?: Device;
  openedBy?: string;
  /** Stands between the app and the service. */
  network?: (request: Request, reply: Reply, send: Send) => () => void;
  /** Connections break as they do there. */
  iPhone?: boolean;
  /** How many times as fast the app's clock ticks. */
  haste?: number;
}

const nodeModule = createRequire(join(root, 'package.json'));

async function createDevice(): Promise<Device> {
  const folder = join(root, 'node_modules/expo-sqlite/web/wa-sqlite');
  const load = (file: string) => import(join(folder, file));
  const wasmBinary = readFileSync(join(folder, 'wa-sqlite.wasm'));
  const engine = await (await load('wa-sqlite.js')).default({ wasmBinary });
  const sqlite = (await load('sqlite-api.js')).Factory(engine);
  sqlite.vfs_register(await (await load('MemoryVFS.js')).MemoryVFS.create('memory', engine), true);
  return { sqlite, files: new Map(), secrets: new Map(), microphone: false };
}

/** The whole reply comes at once. The local service answers for every address that the app knows. */
function sendTo(service: string): Send {
  return ({ url, headers, body, ...request }, reply) => {
    const stop = new AbortController();
    async function ask() {
      const { pathname, search } = new URL(url);
      const answer = await fetch(service + pathname + search, {
        ...request,
        headers: [...headers, ['X-Forwarded-Proto', 'https']],
        body: body && Buffer.from(body),
        signal: stop.signal,
      });
      return { answer, bytes: new Uint8Array(await answer.arrayBuffer()) };
    }
    function arrive({ answer, bytes }: Awaited<ReturnType<typeof ask>>) {
      reply.head(answer.status, [...answer.headers]);
      reply.data(bytes);
      reply.end();
    }
    void ask().then(arrive, (error: Error) => stop.signal.aborted || reply.breakOff(error.message));
    return () => stop.abort();
  };
}

/** What stands in `engine/` runs in the phone's engine, where lists and records are others than Node's. */
function loadEngine(context: Context): typeof Engine {
  const loaded = new Map<string, any>();
  function load(name: string) {
    if (!name.startsWith('./')) return nodeModule(name);
    if (!loaded.has(name)) {
      const exports = {};
      loaded.set(name, exports);
      const source = readFileSync(join(import.meta.dirname, 'engine', `${name}.ts`), 'utf8');
      const code = transpile(source, { module: ModuleKind.CommonJS, target: ScriptTarget.ES2022 });
      compileFunction(code, ['exports', 'require'], { parsingContext: context, filename: name })(exports, load);
    }
    return loaded.get(name);
  }
  return load('./engine');
}

/** Of screens that lie on each other only the last can be seen, of tabs only the open one. */
function seen(views: View[]): View[] {
  return views.flatMap((view) => {
    if (view.props.display === 'none') return [];
    const screens = view.children.filter(({ name, props }) => name === 'RNSScreen' && props.activityState !== 0);
    const inside = view.name === 'RNSScreenStack' ? screens.slice(-1) : view.name === 'RNSScreenContainer' ? screens : view.children;
    return [view, ...seen(inside)];
  });
}

/** Icons are letters of a font of their own. */
const wordsOf = (view: View) => textOf(view).replace(/[\uE000-\uF8FF\s]+/g, ' ').trim();

type Label = string | RegExp;

async function startPhone({ script, readable }: AppScript, service: string, conditions: Conditions) {
  const { haste = 1, network = (request, reply, send) => send(request, reply) } = conditions;
  const device = conditions.device ?? (await createDevice());
  const faults: string[] = [];
  const deeds: { what: string; value?: unknown }[] = [];
  let stirred = 0;

  function fault(kind: string, what: any) {
    const text = `${kind}: ${readable(String(what?.stack ?? what).split('\n').slice(0, 5).join('\n'))}`;
    if (!faults.includes(text)) faults.push(text);
  }
  /** An exception would end the app on a phone; here it is written down, and the app goes on. */
  const guarded = (work: () => void) => () => {
    try {
      work();
    } catch (error) {
      fault('exception', error);
    }
  };
  // Nobody waits at the end of a test for what the app still has in mind.
  const idOf = (timer: unknown) => Number((timer as NodeJS.Timeout).unref());
  const outside: Outside = {
    device,
    iPhone: conditions.iPhone ?? false,
    openedBy: conditions.openedBy ?? null,
    wait: (work, milliseconds) => idOf(setTimeout(guarded(work), milliseconds / haste)),
    repeat: (work, milliseconds) => idOf(setInterval(guarded(work), milliseconds / haste)),
    endWait: (timer) => clearTimeout(timer),
    send: (request, reply) => network(request, reply, sendTo(service)),
    did: (what, value) => void deeds.push({ what, value }),
    stir: () => void (stirred = performance.now()),
    fault,
  };
  const context = createContext();
  const { call, changeState, tell, views } = loadEngine(context).prepareEngine(outside);
  script.runInContext(context);
  call('AppRegistry', 'runApplication', 'main', { rootTag: 1, initialProps: {}, fabric: true });

  const shown = (name: string) => seen(views()).filter((view) => view.name === name);
  const texts = () => shown('RCTText').map(wordsOf).filter(Boolean);
  const pages = () => shown('RNCWebView');

  function find(label: Label) {
    const fits = (text?: string) => text !== undefined && (typeof label === 'string' ? text === label : label.test(text));
    return seen(views()).find(({ props }) => fits(props.accessibilityLabel)) ?? shown('RCTText').find((view) => fits(wordsOf(view)));
  }
  /** Waits for something to be seen or to be true. */
  async function until<Found = View>(what: Label | (() => Found), seconds = 20) {
    for (const end = performance.now() + seconds * 1000; performance.now() < end; await pause(25)) {
      const found = typeof what === 'function' ? what() : find(what);
      if (found) return found as NonNullable<Found>;
    }
    throw new Error(`Waited for ${what} in vain. Shown: ${texts().join(' · ')}\n${faults.join('\n')}`);
  }
  /** Waits until nothing moves on the screen and the app awaits no reply. */
  async function rest(seconds = 8) {
    outside.stir();
    const quiet = 100 + 400 / haste;
    await until(() => performance.now() - stirred > quiet, seconds).catch(() => undefined);
  }
  let presses = 0;
  async function press(label: Label) {
    await until(label);
    await rest(2);
    const ready = () => {
      const view = find(label);
      return view?.props.accessibilityState?.disabled ? undefined : view;
    };
    // Where everything lies at one spot, the next button would take a quick finger for a second tap.
    presses += 1;
    await tap(await until(ready).catch(() => until(label, 0.1)), { x: 50 + 100 * (presses % 3), time: performance.now() });
  }
  /** A finger lands there and then, and lifts soon. */
  async function tap(view: View, { x, time }: { x: number; time: number }) {
    const finger = { identifier: 0, target: view.tag, pageX: x, pageY: 50, locationX: 10, locationY: 10, timestamp: time };
    tell(view, 'topTouchStart', { ...finger, touches: [finger], changedTouches: [finger] });
    await pause(50);
    const lifted = { ...finger, timestamp: time + 50 };
    tell(view, 'topTouchEnd', { ...lifted, touches: [], changedTouches: [lifted] });
  }
  /** What the page in a web view tells the app. */
  const post = ({ props: { messagingModuleName } }: View, data: string) =>
    call('RNCWebViewMessagingModule', 'onMessage', { messagingModuleName, nativeEvent: { data } });

  // The seven letters come at every start and after every sign-in.
  const letters = () => pages().find(({ props }) => props.newSource?.html?.includes('opening-complete'));
  const passed = new Set<number>();
  outside.repeat(() => {
    const opening = letters();
    if (!opening || passed.has(opening.tag)) return;
    passed.add(opening.tag);
    post(opening, 'opening-complete');
  }, 100);

  await until(() => texts().length);
  return {
    device,
    /** Exceptions, missing modules and console errors, each once. */
    faults,
    /** What somebody beside the phone would notice: it opens an address, plays, speaks, stays awake. */
    deeds,
    texts,
    pages,
    find,
    until,
    rest,
    press,
    tap,
    post,
    tell,
    changeState,
    /** How often the seven letters came. */
    openings: () => passed.size,
    type(label: Label, text: string) {
      const field = find(label)!;
      tell(field, 'topFocus');
      tell(field, 'topChange', { text, eventCount: 1 });
    },
    open: (path: string) => call('RCTDeviceEventEmitter', 'emit', 'url', { url: `tembari://${path}` }),
    back: () => call('RCTDeviceEventEmitter', 'emit', 'hardwareBackPress'),
  };
}

interface AppScript {
  script: Script;
  /** Names the project's lines where a stack names the script's. */
  readable: (stack: string) => string;
}

function readApp(): AppScript {
  const folder = editionFolder('script');
  const { fileMetadata } = JSON.parse(readFileSync(join(folder, 'metadata.json'), 'utf8'));
  const file = join(folder, fileMetadata.android.bundle);
  let sources: SourceMap | undefined;
  return {
    script: new Script(readFileSync(file, 'utf8'), { filename: 'app.js' }),
    readable: (stack) =>
      stack.replace(/app\.js:(\d+):(\d+)/g, (place, line, column) => {
        sources ??= new SourceMap(JSON.parse(readFileSync(`${file}.map`, 'utf8')));
        const origin = sources.findOrigin(Number(line), Number(column));
        return 'fileName' in origin ? `${origin.fileName.slice(1)}:${origin.lineNumber}` : place;
      }),
  };
}

type Phone = Awaited<ReturnType<typeof startPhone>>;
type Family = keyof typeof exampleParents;

export const test = base.extend<
  { start: (conditions?: Conditions) => Promise<Phone>; signIn: (family: Family, conditions?: Conditions) => Promise<Phone> },
  { app: AppScript }
>({
  // The runner wants to see which fixtures are asked for, even when there are none.
  // eslint-disable-next-line no-empty-pattern
  app: [async ({}, provide) => provide(readApp()), { scope: 'worker' }],
  start: async ({ app, service }, provide) => provide((conditions = {}) => startPhone(app, service.address, conditions)),
  signIn: async ({ start, service }, provide) =>
    provide(async (family, conditions) => {
      const phone = await start(conditions);
      phone.open('welcome');
      await phone.press('Continue with Google');
      const { value } = await phone.until(() => phone.deeds.find(({ what }) => what === 'open'));
      const { pathname, search } = new URL(String(value));
      const chosen = new URLSearchParams({ family: exampleParents[family] });
      const answer = await fetch(service.address + pathname + search, { method: 'POST', body: chosen, redirect: 'manual' });
      phone.open(answer.headers.get('Location')!.replace('tembari://', ''));
      await phone.until('Open profile menu');
      return phone;
    }),
});
