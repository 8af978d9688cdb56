/*
 * Computes the palette of one mode. It joins the university's configured colours, with tints
 * derived from them, to a fixed set of general colours for the mode and to colours that are the
 * same in both modes. The build flag changes the general colours in light mode only. Tints and
 * shades share one routine that mixes each colour channel in steps of a tenth.
 */
import { BuildConfig } from '../../platform/BuildConfig';
import type { ConfiguredColors } from '../config/appConfig';

/**
 * Tenths of the way to the end colour; step 0 gives the colour itself, and the end colour is added
 * by the callers.
 */
const STEPS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];

/**
 * Takes six hex digits with or without a hash and gives ten colours in lower case with one. For
 * '#626873' one step towards black turns 98, 104 and 115 into 88, 94 and 104, which is '#585e68'.
 */
function series(color: string, mix: (channel: number, step: number) => number): string[] {
  const digits = color.replace('#', '');
  const channels = [0, 2, 4].map((start) => Number.parseInt(digits.slice(start, start + 2), 16));
  return STEPS.map((step) => {
    // Rounding and clamping keep each channel a whole number from 0 to 255, and the padding keeps
    // it at two digits, so that 10 becomes '0a' and the colour stays six digits long.
    const mixed = channels.map((channel) => Math.min(255, Math.max(0, Math.round(mix(channel, step)))));
    return `#${mixed.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
  });
}

/** The colour itself, nine steps towards white, and white. */
export const calculateTints = (color: string): string[] => [
  ...series(color, (channel, step) => channel + (255 - channel) * step * 0.1),
  'ffffff',
];

/** The colour itself, nine steps towards black, and black. */
export const calculateShades = (color: string): string[] => [
  ...series(color, (channel, step) => channel * (1 - 0.1 * step)),
  '000000',
];

/** The university's own colours; a colour that it has not configured is absent. */
interface UniversityColors {
  primary?: string;
  primary_90?: string;
  primary_70?: string;
  primary_50?: string;
  secondary?: string;
  terciary?: string;
  tertiary_90?: string;
}

/**
 * Its keys are the type of the two sets below, so a colour added here must also be added to DARK
 * before the code compiles.
 */
const LIGHT = {
  general_1: '#343539',
  general_2: '#626873',
  general_3: '#eeeeee',
  general_background: '#f9f9f9',
  base: '#ffffff',
  placeHolderWhite: '#ffffff80',
  darkOpacity: '#00000040',
  success: '#d4edda',
  success_text: '#155724',
  info: '#e8eff4',
  info_secondary: '#e2edf3',
  error: '#f8e0e2',
  error_text: '#721c24',
  warning: '#fff3cd',
  warning_text: '#7a4206',
};

const LIGHT_EMBEDDED: typeof LIGHT = {
  ...LIGHT,
  general_1: '#222222',
  general_2: '#727272',
  general_background: '#f7f7f7',
};

const DARK: typeof LIGHT = {
  general_1: '#FAFAFA',
  general_2: '#DFDFDF',
  general_3: '#4E4E4E',
  general_background: '#121212',
  base: '#2B2C2E',
  placeHolderWhite: '#ffffff80',
  darkOpacity: '#00000040',
  success: '#2A2825',
  success_text: '#69BE7D',
  info: '#2A2825',
  info_secondary: '#1FBCD1',
  error: '#2A2825',
  error_text: '#FF5249',
  warning: '#2A2825',
  warning_text: '#F5B333',
};

/**
 * Spread last in getColors, so these hold in both modes and would win over a general colour of the
 * same name.
 */
const FIXED = {
  transparent: '#ffffff00',
  wifi: '#40e100',
  light_blue: '#e5f1f6',
  blueModal: '#E1EEF5',
  status_green: '#0a8a0e',
  status_yellow: '#f5b333',
  status_red: '#e50b33',
  status_orange: '#f19a65',
  status_blue: '#006fa2',
  status_blue_2: '#187bb4',
  status_gray: '#BFC8D1',
  status_light_blue: '#dce8ed',
  status_light_blue_2: '#d5e6ff',
  status_light_green: '#d4edda',
  status_light_red: '#f8e0e2',
  status_light_red_2: '#d2423b',
  graph_1: '#d367f3',
  graph_2: '#679ff3',
  graph_3: '#2cdcd1',
  graph_4: '#43d825',
  graph_5: '#f3d367',
  graph_6: '#f39d67',
  graph_7: '#f36767',
  graph_8: '#cff367',
  separator: '#dfdfe2',
  message_success: '#155724',
  white: '#ffffff',
  black: '#343539',
};

export type Colors = UniversityColors & typeof LIGHT & { general_2_50: string } & typeof FIXED;

/** In dark mode the steps of the primary colour run the other way, from dark to light. */
function universityColors(isDark: boolean, configured: Partial<ConfiguredColors>): UniversityColors {
  // The hash is taken off so that both spellings are treated alike. A colour that is missing for
  // the mode stays undefined and its keys are never set; the other mode's colour is not used
  // instead.
  const [primary, secondary, tertiary] = [
    isDark ? configured.primaryDark : configured.primary,
    isDark ? configured.secondaryDark : configured.secondary,
    isDark ? configured.tertiaryDark : configured.tertiary,
  ].map((color) => color?.replace('#', ''));
  const colors: UniversityColors = {};
  if (primary) {
    const tints = calculateTints(primary);
    colors.primary = tints[0];
    // In light mode '006fa2' gives step 9, '#e6f1f6', close to white. In dark mode '2B2F34' gives
    // step 1, '#404448', close to the colour itself. Step 5 is the middle and serves both modes.
    colors.primary_90 = tints[isDark ? 1 : 9];
    colors.primary_70 = tints[isDark ? 3 : 7];
    colors.primary_50 = tints[5];
  }
  if (secondary) colors.secondary = `#${secondary}`;
  if (tertiary) {
    colors.terciary = `#${tertiary}`;
    colors.tertiary_90 = calculateTints(tertiary)[isDark ? 5 : 9];
  }
  return colors;
}

export function getColors(isDark: boolean, configured: Partial<ConfiguredColors> = {}): Colors {
  const light = BuildConfig.SDK ? LIGHT_EMBEDDED : LIGHT;
  const general = isDark ? DARK : light;
  // Picks step 5, halfway to white: '#626873' gives '#b1b4b9'. The list has eleven entries, so the
  // default only satisfies the type check.
  const [, , , , , general_2_50 = general.general_2] = calculateTints(general.general_2);
  return { ...universityColors(isDark, configured), ...general, general_2_50, ...FIXED };
}
