/** `npm start`: builds what is needed, then serves the app and the service that it talks to at one address. */
import { fork } from 'node:child_process';
import { constants, setPriority } from 'node:os';
import { join } from 'node:path';
import { buildEditions, editionFolder } from './editions';
import { giveUp, root } from './project';

const port = Number(process.env.PORT ?? 8090);

await buildEditions();
// The service reads files that a fresh clone has only now.
const { createRecordings } = await import('../service/recordings');
const { startService } = await import('../service/start');

// The first line that a companion speaks takes three times as long as the next.
await createRecordings().speak({ text: 'Hello!', speaker: 'pelu', language: 'en' });
const service = await startService({
  port,
  dataFile: join(root, '.data/service.json'),
  editions: { phone: editionFolder('phone'), web: editionFolder('web') },
}).catch((error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error;
  return giveUp(`Port ${port} is in use. Name another one: PORT=${port + 1} npm start`);
});
console.log(`Tembari is ready: ${service.address}`);

// A whole story takes a while to read aloud: the app's own are ready before a child asks for them.
const reader = fork(join(root, 'service/readAhead.ts'), [join(root, '.data/stories')], { cwd: root, execArgv: ['--import', 'tsx'] });
if (reader.pid) setPriority(reader.pid, constants.priority.PRIORITY_LOW);
