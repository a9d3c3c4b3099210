import { gameCharacters } from '../../content/rooms/gameCharacters.ts';
import { drawFidget, FIDGET_SIZE } from '../kit/drawFidget.ts';
import { nested } from '../kit/nested.ts';
import { still } from '../kit/Picture.ts';
import { title } from '../kit/title.ts';
import type { Recipes } from '../Recipe.ts';

const portrait = async (number: string) => {
  const character = gameCharacters.find(({ id }) => id === Number(number));
  const size = 150;
  const drawing = character ? await drawFidget(character.design) : '';
  return still(180, 180, nested(drawing, { x: 15, y: 15, scale: size / FIDGET_SIZE }));
};

export const quizRecipes: Recipes = {
  'characters/{}.png': portrait,
  'quiz/v6/OXQuizTitle.png': () =>
    still(
      510,
      180,
      title('O', 78, 128, { size: 130, colours: ['#A8F0FF', '#2F9DF5'], edge: '#1B4FA8', rim: '#FFFFFF' }),
      title('X', 190, 128, { size: 130, colours: ['#FFC2DC', '#FF4F93'], edge: '#A81B5A', rim: '#FFFFFF' }),
      title('Quiz', 372, 124, { size: 104, maxWidth: 230, edge: '#6A3BD1', rim: '#FFFFFF' }),
    ),
};
