/*
 * Builds the theme of one mode from colours, images, dimensions and fonts. Only the colours take
 * the university's configuration. A call returns a new object whose sizes stay as they were scaled
 * during that call.
 */
import { getImages, type Images } from '../../Assets/images';
import type { ConfiguredColors } from '../config/appConfig';
import { type Colors, getColors } from './colors';
import { type Dimensions, getDimensions } from './dimensions';
import { type Fonts, getFonts } from './fonts';

export interface Theme {
  colors: Colors;
  images: Images;
  dimensions: Dimensions;
  fonts: Fonts;
}

export function getTheme(isDark: boolean, configured?: Partial<ConfiguredColors>): Theme {
  return {
    colors: getColors(isDark, configured),
    images: getImages(isDark),
    dimensions: getDimensions(isDark),
    fonts: getFonts(isDark),
  };
}
