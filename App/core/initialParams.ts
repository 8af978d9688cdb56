export const SdkModuleType = { qumo: 'QUMO', dk: 'DK' } as const;

/** The launch parameters: in embedded builds the host app's, in plain builds the platform's launch record. */
export interface InitialParams {
  isHeadless?: boolean;
  SIGNIN_KEY?: string;
  SIGNIN_SECRET?: string;
  MODULO?: string;
  LANG?: string;
  USER_JWE?: string;
  DEVICE_ID?: string;
  AREA?: string;
  PATH?: string;
  MODO_OSCURO?: boolean;
  PRIMARY_COLOR?: string;
  SECONDARY_COLOR?: string;
  TERTIARY_COLOR?: string;
  PRIMARY_DARK_COLOR?: string;
  SECONDARY_DARK_COLOR?: string;
  TERTIARY_DARK_COLOR?: string;
  BUTTONS_TEXT_COLOR?: string;
}
