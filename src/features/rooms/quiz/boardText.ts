import type { RoomInfo } from '@/api/rooms/records';
import { i18n } from '@/i18n';
import type { OxGameView } from './OxGame';
import { OxGameStatus } from './OxGameStatus';
import { isFalling, questionNumberOf, revealedAnswer } from './quizState';

interface BoardText {
  /** On the small plate above the board. */
  label: string;
  text: string;
  isQuestion?: boolean;
}

export function boardText({ status, phase, play }: OxGameView, room: RoomInfo): BoardText {
  const number = phase.name === 'over' ? (play?.playQuizList.length ?? 0) : questionNumberOf(phase);
  const asked = number > 0 ? i18n.t('QuizNumber', { number }) : i18n.t('QuizBegins');
  switch (status) {
    case OxGameStatus.NobodyWon:
      return { label: asked, text: i18n.t('QuizNobodyWon') };
    case OxGameStatus.Won:
      return { label: asked, text: i18n.t('QuizCongratulations') };
    case OxGameStatus.GameOver:
    case OxGameStatus.Cheering:
    case OxGameStatus.Cheered:
      return { label: asked, text: i18n.t('QuizGoodbye') };
    default:
  }
  if (!play || phase.name === 'waiting') return { label: i18n.t('QuizWaiting'), text: waitingText(room) };
  const quiz = play.playQuizList[number - 1]?.quiz;
  switch (phase.name) {
    case 'starting':
      return { label: asked, text: i18n.t('QuizStartsIn', { seconds: phase.left }) };
    case 'started':
      return { label: asked, text: i18n.t('QuizRules', { count: play.playQuizList.length }) };
    case 'topic':
      return { label: asked, text: i18n.t('QuizTopic', { number, topic: quiz?.topic ?? '' }) };
    default:
  }
  const answer = revealedAnswer(play, phase);
  if (!answer) return { label: asked, text: quiz?.question ?? '', isQuestion: true };
  const explanation = quiz?.description ?? '';
  if (!play.playUsers.some(({ uid }) => isFalling(play, phase, uid)))
    return { label: asked, text: i18n.t('QuizAllRight', { answer, explanation }) };
  const isLast = number === play.playQuizList.length;
  const comfort = i18n.t(isLast ? 'QuizWellPlayed' : 'QuizCheerOn');
  return { label: asked, text: i18n.t('QuizAnswer', { answer, comfort, explanation }) };
}

function waitingText({ memberCount = 0, startMemberCount = 0 }: RoomInfo): string {
  if (memberCount >= startMemberCount) return i18n.t('QuizCanStart');
  return i18n.t('QuizNotEnoughPlayers', { startMemberCount });
}
