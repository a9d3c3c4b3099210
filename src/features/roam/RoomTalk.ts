import { roomPaths, type RoomChatMessage } from '@/api/rooms/protocol';
import { createValue } from '@/platform/createValue';
import { documents } from '@/platform/documents';
import { live } from '@/platform/live';

export const WORDS_LENGTH = 40;
const SHOWN_FOR = 8000;

/** What is said in a room: each player's latest words, by their number, until they fade. */
export class RoomTalk {
  readonly words = createValue<Readonly<Record<number, string>>>({});
  private readonly timers = new Map<number, ReturnType<typeof setTimeout>>();
  private unfollow = () => {};

  constructor(
    private readonly roomId: number,
    private readonly player: Pick<RoomChatMessage, 'uid' | 'username' | 'displayName'>,
  ) {}

  /** Only what is said from now on. */
  listen(): void {
    const news = {
      collection: roomPaths.chat(this.roomId),
      where: [{ field: 'createdAt', operator: '>', value: live.now() } as const],
      orderBy: [{ field: 'createdAt', direction: 'asc' } as const],
    };
    this.unfollow = documents.onSnapshot<RoomChatMessage>(news, (snapshot) => {
      for (const { type, doc } of snapshot.docChanges()) {
        const { uid, text } = doc.data();
        // The own words stand there since they were sent.
        if (type === 'added' && uid !== this.player.uid) this.show(uid, text);
      }
    });
  }

  stop(): void {
    this.unfollow();
    for (const timer of this.timers.values()) clearTimeout(timer);
  }

  say(text: string): void {
    const message: RoomChatMessage = { ...this.player, text, createdAt: live.now() };
    documents
      .add(roomPaths.chat(this.roomId), message)
      .catch((error: unknown) => console.log('Nobody heard it:', error));
    this.show(this.player.uid, text);
  }

  private show(uid: number, text: string): void {
    clearTimeout(this.timers.get(uid));
    this.words.set({ ...this.words.get(), [uid]: text });
    this.timers.set(
      uid,
      setTimeout(() => {
        const { [uid]: _said, ...rest } = this.words.get();
        this.words.set(rest);
      }, SHOWN_FOR),
    );
  }
}
