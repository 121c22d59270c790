/** What the phone's engine is given by Node. Only types cross this border from here: the engine has objects of its own. */

export interface Request {
  url: string;
  method: string;
  headers: [string, string][];
  redirect: 'follow' | 'error';
  body: Uint8Array | null;
}

/** How a reply arrives, piece by piece. */
export interface Reply {
  head: (status: number, headers: [string, string][]) => void;
  data: (bytes: Uint8Array) => void;
  end: () => void;
  breakOff: (reason: string) => void;
}

/** What stays on a phone when the app has ended. */
export interface Device {
  files: Map<string, Uint8Array>;
  secrets: Map<string, string>;
  /** The SQLite that comes for browsers; it has no types. */
  sqlite: any;
  /** Whether the parent has allowed the microphone. */
  microphone: boolean;
}

export interface Outside {
  device: Device;
  iPhone: boolean;
  /** The address that opened the app. */
  openedBy: string | null;
  wait: (work: () => void, milliseconds: number) => number;
  repeat: (work: () => void, milliseconds: number) => number;
  endWait: (timer: number) => void;
  /** Gives what ends the request. */
  send: (request: Request, reply: Reply) => () => void;
  /** The app had the phone do something that somebody would notice. */
  did: (what: string, value?: unknown) => void;
  /** Something moved on the screen, or the app waits for a reply. */
  stir: () => void;
  fault: (kind: string, what: unknown) => void;
}
