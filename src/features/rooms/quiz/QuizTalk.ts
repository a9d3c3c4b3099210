import { followChanges, roomDocuments } from '@/api/rooms';
import { roomPaths, type RoomAction } from '@/api/rooms/protocol';
import { SpokenWords } from '@/features/rooms/platformer';

export const QUIZ_WORDS_LENGTH = 15;

/** What is said in the room of a quiz. */
export class QuizTalk {
  readonly words = new SpokenWords({ shownFor: 3000, longest: QUIZ_WORDS_LENGTH });
  /** The ids of messages that were shown: `followChanges` may call back for the same ones again. */
  private readonly heard = new Set<string>();
  private unfollow = () => {};

  constructor(
    private readonly roomId: number,
    private readonly uid: number,
  ) {}

  enter(): void {
    this.unfollow = followChanges<RoomAction>(roomPaths.actions(this.roomId), (id, action) => {
      if (action.type !== 'chat' || action.uid === this.uid || this.heard.has(id)) return;
      this.heard.add(id);
      this.words.say(action.uid, action.text);
    });
  }

  leave(): void {
    this.unfollow();
    this.words.stopTimers();
  }

  say(text: string): void {
    const { uid } = this;
    const action: RoomAction = { type: 'chat', uid, text };
    roomDocuments
      .add(roomPaths.actions(this.roomId), [action])
      .catch((error: unknown) => console.log('Nobody heard it:', error));
    this.words.say(uid, text);
  }
}
