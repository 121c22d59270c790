declare module 'espeak-ng' {
  interface Speaker {
    FS: { readFile(file: string): Uint8Array; writeFile(file: string, text: string): void };
  }
  export default function ESpeakNg(options: {
    arguments: string[];
    onRuntimeInitialized?: (this: Speaker) => void;
    print?: (line: string) => void;
    printErr?: (line: string) => void;
  }): Promise<Speaker>;
}
