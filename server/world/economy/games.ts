import { quizLength } from '../../../src/api/quiz/protocol.ts';
import { PLAYS_A_DAY } from '../../areas/shared/dayPlays.ts';
import { PAID_TIMES } from '../../areas/shared/paysForCompany.ts';
import { LATER_RACE_PRIZE, RACE_PRIZES } from '../../areas/play/plays.ts';
import { GOLDEN_BALL_CHANCE, tennisBonuses } from '../../content/games/catTennis.ts';
import { POPPING_TIME_CHANCE, sortingBonuses } from '../../content/games/categorizeGame.ts';
import { dayPrizes, QUIZ_PRIZE, quizCourse, quizWaitTime, specialGuest } from '../../content/index.ts';
import { moleBonuses, molePumpkin } from '../../content/games/moleGame.ts';
import { PAID_PLAYS, poppingTime, stairHearts } from '../../content/games/stairGame.ts';
import type { Deed, GameDay } from './Deed.ts';
import { average, nothing, sum, type Gain } from './gains.ts';
import { MINUTES, PLAY } from './measured.ts';

/** Each play of a day that pays. */
export const gameDeeds = ({ regionCode }: GameDay): Deed[] => [
  ...playsOf('tennis', () =>
    pop(withChance(GOLDEN_BALL_CHANCE, (hasBall) => tennisBonuses(PLAY.tennis.points, hasBall))),
  ),
  ...playsOf('sorting', () =>
    pop(withChance(POPPING_TIME_CHANCE, (hasBonus) => sortingBonuses(PLAY.sorting.points, hasBonus))),
  ),
  ...playsOf('moles', () =>
    pop(
      withChance(molePumpkin.chance, (hasBonus) => moleBonuses(PLAY.moles.points, PLAY.moles.pop, hasBonus)),
    ),
  ),
  ...playsOf('snacks', () =>
    sum([average(dayPrizes, regionCode), pop(specialGuest.chance * specialGuest.pop)]),
  ),
  ...stairDeeds(),
  ...raceDeeds(),
  ...quizDeeds(),
];

const pop = (amount: number): Gain => ({ ...nothing, pop: amount });

/** The average of what a play pays with and without its bonus. */
function withChance(chance: number, bonuses: (hasBonus: boolean) => Readonly<Record<string, number>>) {
  const paid = (hasBonus: boolean) => Object.values(bonuses(hasBonus)).reduce((all, bonus) => all + bonus, 0);
  return chance * paid(true) + (1 - chance) * paid(false);
}

/** The first is free, the others cost an ad. */
const playsOf = (game: 'tennis' | 'sorting' | 'moles' | 'snacks', gain: () => Gain): Deed[] =>
  Array.from({ length: PLAYS_A_DAY }, (_, play) => ({
    source: game,
    minutes: PLAY[game].minutes + (play === 0 ? MINUTES.way : MINUTES.ad),
    gain: gain(),
  }));

/** Five hearts, and all of them again for an ad. */
function stairDeeds(): Deed[] {
  const { minutes, pop: coins, finds } = PLAY.stairs;
  const ad = MINUTES.ad / stairHearts.most;
  return Array.from({ length: PAID_PLAYS }, (_, play) => ({
    source: 'stairs',
    minutes: minutes + (play === 0 ? MINUTES.way : 0) + (play < stairHearts.most ? 0 : ad),
    gain: pop(coins + finds * poppingTime.chance * poppingTime.pop),
  }));
}

function raceDeeds(): Deed[] {
  const race = { source: 'race', minutes: PLAY.race.minutes };
  const prize = RACE_PRIZES[PLAY.race.rank - 1] ?? 0;
  return [
    ...Array.from({ length: PAID_TIMES.race.inAll }, () => ({ ...race, gain: pop(prize) })),
    ...Array.from({ length: PAID_TIMES['later-race'].inAll }, () => ({
      ...race,
      gain: pop(LATER_RACE_PRIZE),
    })),
  ];
}

/** Nobody wins often enough to be refused: so many quizzes pay as somebody may cheer. */
function quizDeeds(): Deed[] {
  const { minutes, wins, cheers } = PLAY.quiz;
  const length = quizLength(quizWaitTime, quizCourse.length) / 60_000;
  return Array.from({ length: PAID_TIMES['quiz-cheered'].inAll }, () => ({
    source: 'quiz',
    minutes: minutes + length,
    gain: pop(wins * QUIZ_PRIZE.won * quizWaitTime.rewardMore + cheers * QUIZ_PRIZE.cheered),
  }));
}
