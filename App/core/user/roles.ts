/*
 * Names the role codes and builds the lists in which they are offered or grouped. The mapping
 * functions take the theme for its icons and look up their titles at each call, so a list shows
 * the texts of the moment it was built. The code of a public profile goes on to the guest sign-in,
 * which gets the shared account's name from the last function here.
 */
import type { AppConfig } from '../config/appConfig';
import { t } from '../i18n/Translator';
import type { IconComponent } from '../theme/icon';
import type { Theme } from '../theme/Theme';

/**
 * The values are compared with the codes in the token and in the role check's answer, so a changed
 * value would silently match nobody. Some keys differ from their values, such as `dk` for
 * 'DOKARO_TITLE'; compare through the keys.
 */
export const RoleCodes = {
  graduate: 'GRADUATE',
  student: 'STUDENT',
  teacher: 'TEACHER',
  candidate: 'CANDIDATE',
  employeeRemunerations: 'EMPL_PAY',
  employeeWithholdings: 'EMPL_WH',
  employeeServiceSheets: 'EMPL_SH',
  employeeAbsences: 'EMPL_PASS',
  employeeCV: 'EMPL_CV',
  employeeAssistControl: 'EMPL_AC',
  employeeTraining: 'EMPL_TRAIN',
  academicPass: 'ACAD_PASS',
  economicPass: 'ECON_PASS',
  government: 'GOV',
  economic: 'ECON',
  leadResearcher: 'LEAD_RES',
  researcher: 'RES',
  dk: 'DOKARO_TITLE',
  aspirants: 'ASPIRANTS',
  over50: 'OVER50',
  alumni: 'ALUMNI',
  community: 'COMMUNITY',
  guests: 'GUESTS',
  institutional: 'LOGIN_INSTI',
  maintenance1: 'QUMO_MAINTENANCE_1',
  maintenance2: 'QUMO_MAINTENANCE_2',
  maintenance3: 'QUMO_MAINTENANCE_3',
  maintenance4: 'QUMO_MAINTENANCE_4',
} as const;
export default RoleCodes;

/** They see every feature, also those that are switched off. */
export const maintenanceRoles: readonly string[] = [
  RoleCodes.maintenance1,
  RoleCodes.maintenance2,
  RoleCodes.maintenance3,
  RoleCodes.maintenance4,
];

/** The profiles that a signed-in person may switch on. */
export const ExtraKeys = {
  aspirants: RoleCodes.aspirants,
  over50: RoleCodes.over50,
  alumni: RoleCodes.alumni,
  community: RoleCodes.community,
} as const;

/**
 * These are keys of groups, not role codes, though some texts coincide. Searching a person's roles
 * for a group key would work for 'STUDENT' but fail for 'RESEARCHER', whose members hold 'RES' or
 * 'LEAD_RES'.
 */
export const RolGroups = {
  graduate: 'GRADUATE',
  student: 'STUDENT',
  teacher: 'TEACHER',
  candidate: 'CANDIDATE',
  employee: 'EMPLOYEE',
  gestor: 'GESTOR',
  researcher: 'RESEARCHER',
  dk: 'DK',
} as const;

/**
 * Shared by the basic groups and the extra profiles, so that both kinds can be handled alike.
 */
export interface RoleGroup {
  /**
   * A RolGroups value in a basic group; in an extra profile it is the role code itself.
   */
  key: string;
  /** Any of these codes makes a person a member. */
  roles: string[];
  icon: IconComponent;
  title: string;
  /**
   * True in the basic groups and left out in the extra profiles.
   */
  isFixed?: boolean;
}

/**
 * Several codes may lead to one group: someone with 'EMPL_CV' and 'ECON' matches the employee
 * group twice but is in it once. Mind the similar codes: 'ECON' belongs to the employees,
 * 'ECON_PASS' to the gestor group.
 */
export function BasicRolesMapping({ images }: Theme): RoleGroup[] {
  // The type leaves isFixed out, so no single entry can set it; the last step sets it for the
  // whole list.
  const groups: Omit<RoleGroup, 'isFixed'>[] = [
    { key: RolGroups.student, roles: [RoleCodes.student], icon: images.user, title: t('rol_STUDENT') },
    { key: RolGroups.graduate, roles: [RoleCodes.graduate], icon: images.student, title: t('rol_GRADUATE') },
    { key: RolGroups.teacher, roles: [RoleCodes.teacher], icon: images.whiteboard, title: t('rol_TEACHER') },
    { key: RolGroups.candidate, roles: [RoleCodes.candidate], icon: images.users, title: t('rol_CANDIDATE') },
    {
      key: RolGroups.employee,
      roles: [
        RoleCodes.employeeRemunerations,
        RoleCodes.employeeWithholdings,
        RoleCodes.employeeServiceSheets,
        RoleCodes.employeeAbsences,
        RoleCodes.employeeCV,
        RoleCodes.employeeAssistControl,
        RoleCodes.employeeTraining,
        RoleCodes.economic,
      ],
      icon: images.monitor,
      title: t('rol_EMPLOYEE'),
    },
    {
      key: RolGroups.gestor,
      roles: [RoleCodes.academicPass, RoleCodes.economicPass, RoleCodes.government],
      icon: images.personalGestor,
      title: t('rol_PASS'),
    },
    {
      key: RolGroups.researcher,
      roles: [RoleCodes.researcher, RoleCodes.leadResearcher],
      icon: images.icoInvestigacion,
      title: t('rol_RES'),
    },
    { key: RolGroups.dk, roles: [RoleCodes.dk], icon: images.titulo, title: t('rol_DOKARO_TITLE_profile') },
  ];
  return groups.map((group) => ({ ...group, isFixed: true }));
}

/**
 * Each profile stands for exactly one role, so `roles` is derived from the key: 'ALUMNI' gets
 * ['ALUMNI'].
 */
export function ExtraRolesMapping({ images }: Theme): RoleGroup[] {
  return [
    { key: ExtraKeys.aspirants, icon: images.users, title: t('rol_ASPIRANTS_profile') },
    { key: ExtraKeys.over50, icon: images.icoMayores, title: t('rol_OVER50_profile') },
    { key: ExtraKeys.alumni, icon: images.student, title: t('rol_ALUMNI') },
    { key: ExtraKeys.community, icon: images.icoUniversidad, title: t('rol_COMMUNITY_profile') },
  ].map((profile) => ({ ...profile, roles: [profile.key] }));
}

/** The profiles by which one looks around without an account; `tag` is the profile's role. */
export function PublicRolesMapping({ images }: Theme) {
  // The guest sign-in treats 'GUESTS' as a guest session and the other four tags as public access.
  // Guests have no counterpart among the extra profiles, and some titles differ from the ones used
  // there.
  return [
    { tag: RoleCodes.community, title: t('rol_COMMUNITY'), icon: images.buildingInstitution },
    { tag: RoleCodes.alumni, title: t('rol_ALUMNI'), icon: images.student },
    { tag: RoleCodes.aspirants, title: t('rol_ASPIRANTS'), icon: images.users },
    { tag: RoleCodes.over50, title: t('rol_OVER50'), icon: images.icoMayores },
    { tag: RoleCodes.guests, title: t('rol_GUESTS'), icon: images.hand },
  ];
}

/** The shared account of a public profile; a university without one can't let anybody in with the profile. */
export function getParametersUserDefault(rol: string, { publicAccessAuth }: AppConfig): string | undefined {
  // The property names don't follow the codes throughout: the alumni profile uses studentUserName.
  const accounts: Record<string, string | undefined> = {
    [RoleCodes.aspirants]: publicAccessAuth?.aspirantUserName,
    [RoleCodes.over50]: publicAccessAuth?.over50UserName,
    [RoleCodes.alumni]: publicAccessAuth?.studentUserName,
    [RoleCodes.community]: publicAccessAuth?.communityUserName,
    [RoleCodes.guests]: publicAccessAuth?.guestUserName,
  };
  // A role outside the table, such as 'STUDENT', gives undefined, just as a configuration without
  // publicAccessAuth does.
  return accounts[rol];
}
