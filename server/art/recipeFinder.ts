import type { Picture } from './kit/Picture.ts';
import type { Recipe, Recipes } from './Recipe.ts';

interface Pattern {
  match: RegExp;
  recipe: Recipe;
}

/** Looks paths up in a table. Exact names come before patterns, patterns in the order of the table. */
export function recipeFinder(
  recipes: Recipes,
): (path: string) => (() => Picture | Promise<Picture>) | undefined {
  const exact = new Map<string, Recipe>();
  const patterns: Pattern[] = [];
  for (const [path, recipe] of Object.entries(recipes)) {
    if (path.includes('{')) patterns.push({ match: patternOf(path), recipe });
    else exact.set(path, recipe);
  }
  return (path) => {
    const recipe = exact.get(path);
    if (recipe) return () => recipe();
    for (const pattern of patterns) {
      const found = pattern.match.exec(path);
      if (found) return () => pattern.recipe(...found.slice(1));
    }
    return undefined;
  };
}

/** In a path of the table, `{}` stands for letters and digits, `{a|b}` for just these words. */
function patternOf(path: string): RegExp {
  const source = path
    .split(/(\{[^}]*\})/)
    .map((piece) =>
      piece.startsWith('{')
        ? piece === '{}'
          ? '([A-Za-z0-9]{1,40})'
          : `(${piece.slice(1, -1).split('|').map(escaped).join('|')})`
        : escaped(piece),
    )
    .join('');
  return new RegExp(`^${source}$`);
}

const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
