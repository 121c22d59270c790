/** Rules are tested without a phone: what it would keep and report lives in memory. */
import { vi } from 'vitest';

vi.mock('../src/platform/appState');
vi.mock('../src/platform/keptFiles');
vi.mock('../src/platform/keyValueStore');
vi.mock('../src/platform/microphone');
vi.mock('../src/platform/randomUuid');
vi.mock('../src/platform/reminders');
vi.mock('../src/platform/screenAwake');
vi.mock('../src/platform/secureStore');
vi.mock('../src/platform/storyDatabase');
vi.mock('../src/platform/voiceStream');
vi.mock('../src/platform/workbookDatabase');
