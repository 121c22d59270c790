/** Requests as Expo's native code makes them, with its faults: they are what the app has to live with. */
import { TextDecoder } from 'node:util';
import { own, Shared } from './modules';
import type { Outside, Reply, Request } from './outside';

const joined = (pieces: Uint8Array[]) => {
  const whole = new Uint8Array(pieces.reduce((length, piece) => length + piece.length, 0));
  let place = 0;
  for (const piece of pieces) {
    whole.set(piece, place);
    place += piece.length;
  }
  return whole;
};

export function networkModule({ iPhone, send, stir, wait }: Outside) {
  type Phase = 'asked' | 'answered' | 'streaming' | 'complete' | 'failed';

  class NativeResponse extends Shared implements Reply {
    phase: Phase = 'asked';
    reason = '';
    private asked = '';
    private answer = { status: -1, headers: [] as [string, string][] };
    private pieces: Uint8Array[] = [];

    // Expo's own class derives from this one and asks its parent, which no plain field would answer.
    get url() {
      return this.asked;
    }
    get status() {
      return this.answer.status;
    }
    get _rawHeaders() {
      return this.answer.headers;
    }
    get redirected() {
      return false;
    }
    get statusText() {
      return '';
    }
    ask(url: string) {
      this.asked = url;
    }

    async reach(...phases: Phase[]) {
      while (!phases.includes(this.phase)) {
        stir();
        await new Promise<void>((resolve) => wait(resolve, 5));
      }
    }
    head = (status: number, headers: [string, string][]) => {
      this.answer = { status, headers: own(headers) };
      this.phase = 'answered';
    };
    data = (bytes: Uint8Array) => {
      const piece = new Uint8Array(bytes);
      if (this.phase === 'streaming') this.emit('didReceiveResponseData', piece);
      else this.pieces.push(piece);
    };
    end = () => {
      if (this.phase === 'streaming') this.emit('didComplete');
      this.phase = 'complete';
      this.emit('readyForJSFinalization');
    };
    breakOff = (reason: string) => {
      if (this.phase === 'complete' || this.phase === 'failed') return;
      if (this.phase === 'streaming') this.emit('didFailWithError', reason);
      this.reason = reason;
      // Android takes for the whole what has come until then; an iPhone never answers those who wait for the rest.
      this.phase = this.phase === 'asked' || iPhone ? 'failed' : 'complete';
      this.emit('readyForJSFinalization');
    };
    async startStreaming() {
      if (this.phase === 'complete') return joined(this.pieces);
      if (this.phase === 'answered') {
        this.phase = 'streaming';
        // It may be empty: the app can be faster than the network.
        this.emit('didReceiveResponseData', joined(this.pieces));
      }
      return null;
    }
    async cancelStreaming() {}
    async arrayBuffer() {
      await this.reach('complete');
      return joined(this.pieces).buffer;
    }
    async text() {
      await this.reach('complete');
      return new TextDecoder().decode(joined(this.pieces));
    }
  }

  class NativeRequest {
    private stop = () => {};
    private response: NativeResponse;

    constructor(response: NativeResponse) {
      this.response = response;
    }
    async start(url: string, options: Omit<Request, 'url' | 'body'>, body: Request['body']) {
      this.response.ask(url);
      this.stop = send({ ...options, url, body }, this.response);
      await this.response.reach('answered', 'complete', 'failed');
      if (this.response.phase === 'failed') throw new Error(this.response.reason);
    }
    async cancel() {
      this.stop();
      this.response.breakOff('Fetch request has been canceled');
    }
  }
  return { NativeRequest, NativeResponse };
}
