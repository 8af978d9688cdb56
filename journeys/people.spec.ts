/*
 * Runs one journey per person, each in that person's locale, and checks along the way that no text
 * of another language has slipped in. The table of people drives the loop: a row with a search
 * word goes through search, favourites, settings and home widgets, while a row without one takes a
 * short route through a dropdown. Labels come from the `texts` fixture, so the same steps serve
 * every locale. The steps build on each other: the entry marked as a favourite early on is looked
 * for in the widget settings later.
 */
import type { Page } from '@playwright/test';
import type { Translations } from '../App/translations';
import { expect, TABLES, test } from './support';

interface Person {
  who: string;
  locale: string;
  /** An entry of the person's menu, and what is typed to find it. */
  entry: string;
  /**
   * Left out, it sends the person down the short route, which skips search, favourites and
   * settings.
   */
  search?: string;
}

const PEOPLE: readonly Person[] = [
  { who: 'laia.serra', locale: 'en-GB', entry: 'Events', search: 'even' },
  { who: 'elena.rios', locale: 'es-ES', entry: 'Eventos', search: 'event' },
  { who: 'tomas.herrero', locale: 'ca-ES', entry: 'Notícies', search: 'noti' },
  { who: 'Mayores de 50', locale: 'es-ES', entry: 'Redes sociales' },
];

/** What the screen shows or says that only another language's table has. */
async function foreignTexts(page: Page, own: Translations): Promise<string[]> {
  // `innerText` leaves out what isn't rendered. Splitting by line means that only a whole line
  // equal to a table's value counts, not a word inside a sentence.
  const texts = (await page.locator('body').innerText()).split('\n');
  // Labels for screen readers aren't part of `innerText`, so they are gathered apart.
  const labels = await page
    .locator('[aria-label]:visible')
    .evaluateAll((all) => all.map((element) => element.getAttribute('aria-label') ?? ''));
  // A text that two languages share must not count as foreign, so whatever the own table holds is
  // taken out again. A filled-in label such as one made from `%{title}` matches no table value and
  // passes.
  const ownTexts = new Set(Object.values(own));
  const others = new Set(Object.values(TABLES).flatMap((table) => Object.values(table)));
  return [...texts, ...labels]
    .map((text) => text.trim())
    .filter((text) => text && others.has(text) && !ownTexts.has(text));
}

for (const { who, locale, entry, search } of PEOPLE) {
  test.describe(`${who} in ${locale}`, () => {
    // The locale belongs to the browser context, so it is set for the whole block before the page
    // is opened.
    test.use({ locale });

    test('finds a service, makes the app their own and leaves', async ({ openAs, texts }) => {
      const page = await openAs(who);
      const button = (name: string) => page.getByRole('button', { name, exact: true });
      const heading = (name: string) => page.getByRole('heading', { name, exact: true });
      const openMenu = () => page.getByRole('tab', { name: texts.services_menu_title, exact: true }).click();
      const arrive = async (title: string) => {
        // A heading may match more than once, and an expectation on several matches fails, hence
        // the last one.
        await expect(heading(title).last()).toBeVisible();
        expect(await foreignTexts(page, texts), title).toEqual([]);
      };
      // Hands the app's own handler a message as if it had been pressed. With no handler set the
      // optional call does nothing, and the next expectation fails instead.
      const pressMessage = (path: string) =>
        page.evaluate((screen) => qumoPush.pressed?.({ data: { path: screen } }), path);
      const leave = async (name: string) => {
        await button(name).click();
        await expect(page.getByText(texts.login_access_type_description)).toBeVisible();
        expect(await foreignTexts(page, texts)).toEqual([]);
      };

      if (!search) {
        await page.getByTestId('MenuDropdownSection').getByRole('button').first().click();
        await button(entry).click();
        await arrive(entry);
        await pressMessage('MENU');
        await button(texts.profile_settings_title).click();
        await leave(texts.aspirants_change_profile);
        return;
      }

      await openMenu();
      await page.getByTestId('menuHeader').getByRole('button', { name: texts.accessibility_search }).click();
      await page.keyboard.type(search);
      await button(entry).last().click();
      await arrive(entry);
      // Marks the entry as a favourite; the widget settings and the favourites modal are checked
      // for it below.
      await button(texts.accessibility_favorites).last().click();

      await openMenu();
      await button(texts.accessibility_close_search).click();
      await button(texts.accessibility_settings).click();
      await arrive(texts.settings_title);
      await button(texts.favorites_config_widgets).click();
      await arrive(texts.favorites_config_widgets);
      await expect(button(texts.accessibility_move.replace('%{title}', entry))).toBeVisible();
      await page.goBack();
      await expect(page.getByTestId('favoritesModal').getByRole('button', { name: entry })).toBeVisible();
      await page.keyboard.press('Escape');

      await button(texts.campus_settings_title).click();
      await arrive(texts.campus_settings_title);
      await page.getByRole('radio', { name: 'Campus Puerto' }).click();
      await expect(page.getByRole('radio', { name: 'Campus Puerto' })).toBeChecked();
      await page.goBack();

      await page.getByText(texts.dark_mode, { exact: true }).click();
      await expect(page.getByRole('switch')).toBeChecked();

      await button(texts.initial_page_settings_title).click();
      await arrive(texts.config_widgets);
      const twitter = button(texts.accessibility_move.replace('%{title}', 'Twitter'));
      // Key presses go to whatever has the focus, so the widget's handle needs it before the
      // arrows move anything.
      await twitter.focus();
      // To the top, past the widgets that come first.
      for (let place = 0; place < 3; place += 1) await page.keyboard.press('ArrowUp');
      await pressMessage('HOME');
      await expect(page.getByTestId('homeWidgets').first()).toContainText('Twitter');
      expect(await foreignTexts(page, texts)).toEqual([]);

      await pressMessage('NOTIFICATIONS');
      await arrive(texts.notifications_screen_title);
      await openMenu();
      await button(texts.accessibility_settings).click();
      await leave(texts.logout_settings_title);
    });
  });
}
