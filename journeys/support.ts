import { test as base, expect, type Page, type Route } from '@playwright/test';
import type { AppConfig } from '../App/core/config/appConfig';
import type { BuildConstants } from '../App/platform/BuildConfig';
import type { PushMessage } from '../App/platform/push';
import { type Translations, TranslationsCa, TranslationsEn, TranslationsEs } from '../App/translations';
import { startUniversity } from '../sandbox/server';
import { storeFirstSteps } from './firstSteps';

interface Call {
  method: string;
  path: string;
  status: number;
}

export interface Fault {
  path: string;
  kind: 'error' | 'refuse' | 'hang' | 'lost' | 'slow' | 'garbage' | 'shape' | 'odd';
  ms?: number;
}

interface Person {
  username: string;
  password: string;
  about: string;
  roles: string[];
  hostToken?: string;
}

type Patch<T> = T extends readonly unknown[]
  ? T | null
  : T extends object
    ? { [Key in keyof T]?: Patch<T[Key]> | null }
    : T | null;

export interface University {
  url: string;
  calls(): Promise<Call[]>;
  users(): Promise<Person[]>;
  /** The push messages sent so far. */
  pushes(): Promise<PushMessage[]>;
  faults(faults: Fault[]): Promise<void>;
  config(patch: Patch<AppConfig>): Promise<void>;
  /** Lets a day pass there and on the phone: alone, that would find its clock wrong. */
  passDay(page: Page): Promise<void>;
}

const DAY = 24 * 3_600_000;

/** The app's texts by the language of the browser. */
export const TABLES: Readonly<Record<string, Translations>> = {
  'en-GB': TranslationsEn,
  'es-ES': TranslationsEs,
  'ca-ES': TranslationsCa,
};

interface Journey {
  /** What the app says in the browser's language. */
  texts: Translations;
  university: University;
  /** Opens the app on its first screen; `build` changes constants of the build. */
  open(path?: string, build?: Partial<BuildConstants>): Promise<Page>;
  /** Opens the app and signs in: a person by username, or a public profile by its name on the first screen. */
  openAs(who: string): Promise<Page>;
}

/** Each journey has a university of its own, and fails on a call that this university doesn't know. */
export const test = base.extend<Journey>({
  texts: async ({ locale }, use) => {
    await use(TABLES[locale ?? ''] ?? TranslationsEn);
  },

  // biome-ignore lint/correctness/noEmptyPattern: the test tool reads the pattern
  university: async ({}, use) => {
    const { url, close } = await startUniversity({ appFolder: 'dist' });
    const control = (path: string, init?: RequestInit) => fetch(`${url}/_sandbox/${path}`, init);
    const put = async (path: string, body: unknown) => {
      await control(path, {
        method: 'PUT',
        body: JSON.stringify(body),
        headers: { 'content-type': 'application/json' },
      });
    };
    const university: University = {
      url,
      calls: async () => (await control('calls')).json(),
      users: async () => (await control('users')).json(),
      pushes: async () => (await control('pushes')).json(),
      faults: (faults) => put('faults', faults),
      config: (patch) => put('config', patch),
      passDay: async ({ clock }) => {
        const before = Date.now;
        Date.now = () => before() + DAY;
        await clock.fastForward(DAY);
      },
    };
    const { now } = Date;
    await use(university);
    Date.now = now;
    const unknown = (await university.calls())
      .filter(({ status }) => status === 404)
      .map(({ method, path }) => `${method} ${path}`);
    await close();
    expect(unknown, 'calls that the university does not know').toEqual([]);
  },

  open: async ({ page, university }, use) => {
    const crashes: string[] = [];
    page.on('pageerror', (error) => crashes.push(error.message));
    await use(async (path = '/', build = {}) => {
      await page.addInitScript((constants) => {
        globalThis.qumoBuild = constants;
      }, build);
      await page.goto(university.url + path);
      return page;
    });
    expect(crashes, 'uncaught errors in the page').toEqual([]);
    const calls = await page.evaluate(() => JSON.stringify(globalThis.qumoCalls ?? []));
    expect(calls, 'workflows that broke off').not.toContain('[QUMO ERROR Workflow]');
  },

  openAs: async ({ open, university, texts }, use) => {
    await use(async (who) => {
      const page = await open('/_sandbox/users');
      await storeFirstSteps(page);
      await page.goto(university.url);
      const person = (await university.users()).find(({ username }) => username === who);
      const account = texts.login_user_pass_button_label.replace('%{university}', 'Montealba');
      await page.getByText(person ? account : who).click();
      if (person) {
        await page.getByLabel(texts.login_username, { exact: true }).fill(person.username);
        await page.getByLabel(texts.login_password, { exact: true }).fill(person.password);
        await page.keyboard.press('Enter');
      }
      await expect(page.getByTestId(/BottomTabs$/).or(page.getByText(/^I read and accept/))).toBeVisible();
      return page;
    });
  },
});

/** Opens a screen from the page that has all entries of one area of the services menu. */
export async function openEntry(page: Page, area: string, title: string) {
  const section = page.getByTestId('menuSection').filter({ visible: true });
  await page.getByRole('tab', { name: 'Services', exact: true }).click();
  await section.filter({ hasText: area }).getByText('See all').click();
  await section.getByRole('button', { name: title, exact: true }).click();
}

/** Puts the app away for some minutes, and takes it up again. */
export const leaveApp = (page: Page, minutes: number) =>
  page.evaluate((absence) => {
    const show = (value: DocumentVisibilityState) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    };
    const { now } = Date;
    show('hidden');
    // Only for the moment of the return: the university refuses what is signed by a wrong clock.
    Date.now = () => now() + absence * 60_000;
    show('visible');
    Date.now = now;
  }, minutes);

/**
 * Holds back what is changed at the path. Each call of the result answers the next change, or lets it through; "lost" is
 * the answer alone.
 */
export async function holdChanges(page: Page, path: string) {
  const held: Route[] = [];
  await page.route(`**${path}?*`, async (route) => {
    if (route.request().method() === 'GET') await route.fallback();
    else held.push(route);
  });
  return async (answer?: Parameters<Route['fulfill']>[0] | 'lost') => {
    await expect.poll(() => held.length).toBeGreaterThan(0);
    const route = held.shift();
    if (answer === 'lost') await route?.fetch();
    await (answer ? route?.fulfill(answer === 'lost' ? { status: 504 } : answer) : route?.continue());
  };
}

/** Everything that the page's origin keeps in the browser, as one text. */
export const storedTexts = (page: Page) =>
  page.evaluate(async () => {
    const finished = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = reject;
      });
    const texts = [JSON.stringify({ ...localStorage, ...sessionStorage }), document.cookie];
    for (const { name = '' } of await indexedDB.databases()) {
      const database = await finished(indexedDB.open(name));
      for (const store of database.objectStoreNames) {
        const content = database.transaction(store).objectStore(store);
        texts.push(JSON.stringify([await finished(content.getAllKeys()), await finished(content.getAll())]));
      }
      database.close();
    }
    return texts.join('\n');
  });

export { expect };
