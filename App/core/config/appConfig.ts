type Switch = boolean | string | number | null;

/**
 * The remote app configuration of "/panel/config". It is stored as it comes, so every group and field may be missing.
 * A feature adds the fields that it reads to its own group.
 */
export interface AppConfig {
  absences?: Record<string, Switch>;
  alumni?: { useAlumniRolFilters?: Switch };
  attendance?: Record<string, Switch>;
  authentication?: {
    main?: { userPoolId?: string; appClientId?: string; identityPoolId?: string };
    saml?: { appDomain?: string; idp?: string };
  };
  cdu?: Record<string, Switch>;
  colors?: Partial<ConfiguredColors>;
  credentials?: { access_key?: string; secret_key?: string; username?: string };
  currency?: { currencyLang?: string; currency?: string };
  dk?: {
    editParams?: string;
    /** A period that teachers don't see. */
    teacherPeriods?: string;
    /** The address at which a degree's public code is checked. */
    degreeValidationUrl?: string;
  };
  documentManager?: Record<string, Switch>;
  download?: Record<string, Switch>;
  downloadTypes?: Record<string, string>;
  economic?: Record<string, Switch>;
  enabled?: string[];
  enrollment?: { showEnrollmentButton?: Switch };
  homePage?: {
    homepage?: string;
    /** The chat channels of the home screen: "on" switches one on. */
    webViewUrlActive?: string;
    webViewUrl?: string;
    whatsappUrlActive?: string;
    whatsappUrl?: string;
    whatsappMessage?: string;
  };
  identifiers?: {
    versionRequired?: string;
    appleName?: string;
    appleId?: string;
    university?: string;
    universityShort?: string;
  };
  languages?: Record<string, unknown>;
  languagesOrder?: Record<string, string>;
  login?: {
    loginType?: string;
    loginSaaS?: Switch;
    loginDk?: Switch;
    /** Their keys name the public profiles offered before sign-in, and those that a signed-in person may add. */
    loginPublicAccess?: Record<string, unknown>;
    extraPublicAccess?: Record<string, unknown>;
  };
  order?: Record<string, unknown>;
  publicAccessAuth?: {
    aspirantUserName?: string;
    over50UserName?: string;
    studentUserName?: string;
    communityUserName?: string;
    guestUserName?: string;
    password?: string;
  };
  publicAccessConf?: Record<string, Switch>;
  rateAndShare?: { shareAndRate?: Switch; rateAndShareGuest?: Switch };
  training?: { trainingTabs?: Record<string, unknown>; useTrainingDownload?: Switch };
  tutors?: { showTutorPhone?: Switch };
  twitter?: { account?: string };
  virtualCard?: Record<string, Switch>;
}

/** The university's colours: hexadecimal RGB texts without "#". */
export interface ConfiguredColors {
  primary: string;
  secondary: string;
  tertiary: string;
  primaryDark: string;
  secondaryDark: string;
  tertiaryDark: string;
  /** The secondary colour is light, so that texts on it are drawn dark. */
  secondaryLight: boolean;
}
