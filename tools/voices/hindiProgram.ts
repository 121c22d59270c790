/** Runs the program that speaks Hindi, which says one line and ends. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import ESpeakNg, { type ProgramFiles } from 'espeak-ng';

const folder = join(createRequire(import.meta.url).resolve('espeak-ng'), '..');
let compiled: WebAssembly.Module | undefined;

/** The files that the program leaves behind. `prepare` adds those that it finds at its start. */
export async function runHindiProgram(options: string[], prepare: (files: ProgramFiles) => void) {
  compiled ??= new WebAssembly.Module(readFileSync(join(folder, 'espeak-ng.wasm')));
  const module = compiled;
  const program = await ESpeakNg({
    arguments: options,
    instantiateWasm(imports, start) {
      // It looks for its files by way of hundreds of caught errors, and tracing those takes longer than speaking.
      const traces = Error.stackTraceLimit;
      Error.stackTraceLimit = 0;
      // From here to its end the program runs in one go.
      queueMicrotask(() => (Error.stackTraceLimit = traces));
      return start(new WebAssembly.Instance(module, imports));
    },
    onRuntimeInitialized() {
      prepare(this.FS);
    },
    print: () => {},
    printErr: () => {},
  });
  return program.FS;
}
