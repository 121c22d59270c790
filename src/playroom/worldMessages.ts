/** What a playroom page tells the app. Anything that it doesn't know, or that is too long, is as if it had never come. */
import type { ExplorerWorldId } from '../content/explorerWorlds';
import { faultOf } from './bridge/worldFault';
import { validGlowValue } from './saves/glowMemory';
import { parseSnapshot, type PlayroomSnapshot } from './saves/snapshot';
import { parseWorldMemory, type SpaceWorldMemory } from './saves/spaceMemory';

const longest = 196_608;
/** Duradovu's page holds more, and may tell of all of it. */
const longestGlow = 1_600_000;

interface Answers {
  ready(): void;
  fail(): void;
  leave(): void;
  pause(): void;
  /** The child really plays. */
  play(): void;
  keepSpace(memory: SpaceWorldMemory): void;
  keepScene(scene: PlayroomSnapshot): void;
  /** Whether Duradovu is to be silent. */
  keepMute(text: string): void;
  /** An island that the address asked for is open. */
  islandOpened(island: unknown): void;
  /** The page closed something of its own, and the child stays. */
  stay(): void;
  /** A room of the garden. */
  findRoom(key: string): void;
  keepRoom(key: string, record: unknown): void;
  /** Another screen of the app. */
  visit(route: '/parent?section=profile' | '/stories'): void;
}

export function handleWorldMessage(text: string, world: ExplorerWorldId, answers: Answers) {
  const glows = world === 'duradovu';
  if (text.length > (glows ? longestGlow : longest)) return;
  let message: { type?: unknown; value?: unknown; key?: unknown; scene?: unknown };
  try {
    message = Object(JSON.parse(text)) as typeof message;
  } catch {
    return;
  }
  switch (message.type) {
    case 'world-ready':
      return answers.ready();
    case 'world-play':
      return glows ? undefined : answers.play();
    case 'world-pause':
      return answers.pause();
    case 'exit':
      return answers.leave();
    case 'world-back-handled':
      return glows ? answers.stay() : undefined;
    case 'glow-island-opened':
      return glows ? answers.islandOpened(message.value) : undefined;
    case 'glow-save': {
      const { key, data } = Object(message.value) as { key?: unknown; data?: unknown };
      return glows && key === 'mute' && validGlowValue(key, data) ? answers.keepMute(data) : undefined;
    }
    case 'world-error': {
      const { name, line, column } = faultOf(message.value);
      console.warn(`[Tembari world runtime] ${world} ${name} line=${line} column=${column}`);
      return answers.fail();
    }
    case 'world-memory': {
      const memory = world === 'space' ? parseWorldMemory(message.value) : null;
      return memory ? answers.keepSpace(memory) : undefined;
    }
    case 'save': {
      const scene = parseSnapshot(message.scene);
      return scene ? answers.keepScene(scene) : undefined;
    }
    case 'loadChunk':
      return answers.findRoom(String(message.key));
    case 'saveChunk':
      return answers.keepRoom(String(message.key), message.value);
    case 'parent':
      return answers.visit('/parent?section=profile');
    case 'stories':
      return answers.visit('/stories');
  }
}
