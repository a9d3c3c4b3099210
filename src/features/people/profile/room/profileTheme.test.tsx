import { expect, it, vi } from 'vitest';
import { UsersAPI } from '@/api/users';
import type { ItemProfileTheme } from '@/api/users/records';
import { auth } from '@/session';
import { knownThemeOf, themeOf, wearTheme } from './profileTheme';

it('keeps a newly chosen theme when an older request is answered late with the previous one', async () => {
  const [ghost, witch] = [{ id: 1 }, { id: 2 }] as ItemProfileTheme[];
  const { homeData } = auth.getState();
  // Profiles have themes only at Halloween.
  auth.setState({ homeData: { ...homeData, halloween: { enabled: true } as never } });
  vi.spyOn(UsersAPI, 'getUserItemProfileTheme').mockResolvedValue({
    statusCode: 200,
    userItemProfileTheme: { itemProfileTheme: ghost },
  } as never);
  expect(await themeOf(7)).toEqual(ghost);
  const late = themeOf(7);
  wearTheme(7, witch as ItemProfileTheme);
  expect(knownThemeOf(7)).toEqual(witch);
  expect(await late).toEqual(witch);
  expect(knownThemeOf(7)).toEqual(witch);
});
