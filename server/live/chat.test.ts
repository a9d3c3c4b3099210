import { describeChat } from '../../src/api/chat/contractTests.ts';
import { startLiveServer } from './startLiveServer.ts';

describeChat(async () => {
  const server = await startLiveServer({ facts: { chatRoomUids: () => [1, 2], mayChat: () => true } });
  return {
    apps: [server.openApp(1).documents, server.openApp(2).documents],
    close: () => server.close(),
  };
});
