import { describeDocuments } from '../../src/platform/documents/contractTests.ts';
import type { Rule } from './Rule.ts';
import { startLiveServer } from './startLiveServer.ts';

const all = () => true;
const open: Omit<Rule, 'path'> = { get: all, list: all, create: all, update: all, delete: all };

describeDocuments('documents of the local back end', async () => {
  const server = await startLiveServer({
    rules: [
      { path: 'tests/{id}', ...open },
      { path: 'tests/{id}/notes/{note}', ...open },
    ],
  });
  const [mine, theirs] = [server.openApp(1), server.openApp(2)];
  return { mine: mine.documents, theirs: theirs.documents, close: () => server.close() };
});
