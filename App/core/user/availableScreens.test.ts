/*
 * Pins down which screens and widgets open for given roles, enabled features and configuration,
 * including maintenance roles, downloads and the Huawei build.
 */
import { BuildConfig } from '../../platform/BuildConfig';
import { FeatureCatalogue, getAvailableScreens } from './availableScreens';

/**
 * With no enabled features nothing but the base screens is left, which the cases below put in
 * front.
 */
const base = getAvailableScreens()[0];

// BuildConfig is shared by the tests, so the flag is put back even after a failed one.
afterEach(() => Object.assign(BuildConfig, { HUAWEI: false }));

test.each([
  { roles: ['STUDENT'], enabled: ['MARKS', 'OCCUPANCY'], opens: ['MARKS'], widgets: ['marks'] },
  { roles: ['TEACHER', 'STUDENT'], enabled: ['ATTENDANCE'], opens: ['ATTENDANCE_TC', 'ATTENDANCE_ST'], widgets: [] },
  { roles: null, enabled: ['MARKS', 'TWITTER'], opens: ['TWITTER'], widgets: ['twitter'] },
  { roles: ['STUDENT'], enabled: ['NEWS'], alumniOnly: true, opens: [], widgets: [] },
  {
    roles: ['STUDENT', 'ALUMNI'],
    enabled: ['NEWS'],
    alumniOnly: true,
    opens: ['NEWS', 'NEWS_DTL', 'NEWS_CONFIG'],
    widgets: ['news'],
  },
])('$roles with $enabled open $opens', ({ roles, enabled, alumniOnly = false, opens, widgets }) => {
  const appConfig = { alumni: { useAlumniRolFilters: alumniOnly } };
  // The order counts too: base screens first, then the features as the catalogue lists them.
  expect(getAvailableScreens(roles, enabled, appConfig)).toEqual([[...base, ...opens], widgets]);
});

test('everybody reaches the base screens and the downloads', () => {
  expect(base).toHaveLength(34);
  expect(base).toEqual(expect.arrayContaining(['LOGIN_DK_CODE', 'HOME', 'TAB', 'PUBLIC_MENU']));
  // `other` has no screen in the mapping and must vanish without leaving a gap.
  const download = { certificates: true, withholdings: true, other: true };
  expect(getAvailableScreens(null, [], { download })[0]).toEqual([...base, 'CERTIFICATES', 'WITHHOLDINGS']);
});

test('maintenance opens the whole catalogue, but for what a build lacks', () => {
  const everything = FeatureCatalogue().flatMap(({ screens }) => screens);
  const [screens, widgets] = getAvailableScreens(['QUMO_MAINTENANCE_2']);
  // Compared as sets, because features may share a screen and the catalogue repeats it.
  expect(new Set(screens)).toEqual(new Set([...base, ...everything]));
  expect(widgets).toContain('markingsList');

  Object.assign(BuildConfig, { HUAWEI: true });
  const [reduced] = getAvailableScreens(['QUMO_MAINTENANCE_2']);
  // The flag is read at each call, so both lists come from the same loaded module.
  expect(screens.filter((screen) => !reduced.includes(screen))).toEqual(['NOTIFICATIONS', 'NOTI_CONFIG', 'MAP']);
});
