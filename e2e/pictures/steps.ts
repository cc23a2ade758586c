import type { Page } from 'playwright-core';
import olderEn from '@/i18n/texts/first/en.json';
import olderFa from '@/i18n/texts/first/fa.json';
import newerEn from '@/i18n/texts/second/en.json';
import newerFa from '@/i18n/texts/second/fa.json';
import type { RouteName } from '@/state/routes';
import { fill, openRoute, press, see } from '../browser';

export type Step = (page: Page) => Promise<unknown>;

/** A page, or a further state of it: `transferScreen.sheet`. */
export type PictureName = RouteName | `${RouteName}.${string}`;

/** The steps that lead to a picture. A page that has none is simply opened. */
export type Ways = { [Name in PictureName]?: Step[] };

type Name = Parameters<typeof press>[1];
type Role = Parameters<typeof press>[2];

export const open =
  (route: RouteName, params?: Record<string, unknown>): Step =>
  (page) =>
    openRoute(page, route, params);

/** The ways to pages that need nothing but their parameters. */
export const openedWith = (params: { [Route in RouteName]?: Record<string, unknown> }): Ways =>
  Object.fromEntries(
    Object.entries(params).map(([route, given]) => [route, [open(route as RouteName, given)]]),
  );

/** Hands the store what no answer of the bank brings. */
export const tell =
  (action: object): Step =>
  (page) =>
    page.evaluate(`dispatch(${JSON.stringify(action)})`);

/** For a step whose parameters hold words, which the form before it would have in the page's language. */
export const worded =
  (stepWith: (say: (persian: string, english: string) => string) => Step): Step =>
  async (page) => {
    const isEnglish = await page.evaluate(() => document.documentElement.lang === 'en');
    return stepWith((persian, english) => (isEnglish ? english : persian))(page);
  };

export const tap =
  (name: Name, role?: Role): Step =>
  (page) =>
    press(page, name, role);

export const tapInSheet =
  (name: Name): Step =>
  (page) =>
    page.locator('[aria-modal]').getByRole('button', { name }).last().click();

export const type =
  (label: Name, text: string): Step =>
  (page) =>
    fill(page, label, text);

export const waitFor =
  (text: Name): Step =>
  (page) =>
    see(page, text);

/** Chooses an entry from the menu of a list's row. */
export const option =
  (entry: Name | number, row = 0): Step =>
  async (page) => {
    await page
      .getByRole('button', { name: starting(newer.common.options) })
      .nth(row)
      .click();
    if (typeof entry === 'number') await page.getByRole('menuitem').nth(entry).click();
    else await press(page, entry, 'menuitem');
  };

type InBoth<Texts> = Texts extends string ? RegExp : { [Key in keyof Texts]: InBoth<Texts[Key]> };
type Table = { [key: string]: Table | string };

function inBoth(fa: Table | string, en: Table | string = fa): unknown {
  if (typeof fa !== 'string')
    return Object.fromEntries(Object.keys(fa).map((key) => [key, inBoth(fa[key], (en as Table)[key])]));
  const texts = [fa, String(en)].map((text) => text.trim().replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'));
  return new RegExp(`^\\s*(${texts.join('|')})\\s*$`);
}

/** The app's texts, each as a pattern that fits it in either language. */
export const older = inBoth(olderFa, olderEn) as InBoth<typeof olderFa>;
export const newer = inBoth(newerFa, newerEn) as InBoth<typeof newerFa>;

/** A field's name goes on with what is chosen in it. */
export const starting = (text: RegExp) => new RegExp(text.source.replace(/\\s\*\$$/, ''));

export const add = tap(/^(افزودن|Add)$/);
export const confirm = tap(older.main.confirm);
export const rent = tap(/^(اجاره|Rent)$/);
export const accountPin = type(older.TransferScreen.accountPassword, '123456');
