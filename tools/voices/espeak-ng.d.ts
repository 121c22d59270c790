/**
 * Types as much of the package as the Hindi voice uses: options go in, and the promise gives the
 * program with its files.
 */
declare module 'espeak-ng' {
  export interface ProgramFiles {
    readFile(file: string): Uint8Array;
    writeFile(file: string, text: string): void;
  }
  interface Program {
    FS: ProgramFiles;
  }
  export default function ESpeakNg(options: {
    arguments: string[];
    instantiateWasm: (imports: WebAssembly.Imports, start: (instance: WebAssembly.Instance) => WebAssembly.Exports) => WebAssembly.Exports;
    /**
     * `this` is the program, so an arrow function can't reach it here.
     */
    onRuntimeInitialized: (this: Program) => void;
    print: (line: string) => void;
    printErr: (line: string) => void;
  }): Promise<Program>;
}
