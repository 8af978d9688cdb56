/*
 * Turns a scene's name, a colour and the kind of ground into SVG text and renders it. The colour
 * becomes a set of tones, which the scene's function writes into its markup.
 */
import { useMemo } from 'react';
import { SvgXml } from 'react-native-svg';
import { calculateTints } from '../../core/theme/colors';
import { type SceneName, scenes } from './scenes';
import type { Tones } from './tones';

export interface SceneProps {
  name: SceneName;
  isDark: boolean;
  width: number;
  height: number;
  color?: string;
}

const WHITE = '#ffffff';

/** Tones of one colour. On a dark ground the lines are light and the surfaces dark, but faces stay light. */
function tonesOf(color: string, isDark: boolean): Tones {
  const tints = calculateTints(color);
  // A step that the list of tints lacks falls back to the colour itself.
  const tone = (step: number) => tints[step] ?? color;
  return isDark
    ? { line: tone(9), deep: tone(6), middle: tone(4), pale: tone(0), paper: tone(2), skin: tone(8), hair: tone(1) }
    : { line: tone(0), deep: tone(3), middle: tone(6), pale: tone(9), paper: WHITE, skin: WHITE, hair: tone(0) };
}

export default function Scene({ name, isDark, width, height, color = '#626873' }: SceneProps) {
  // Depends on the colour and not on the tones, which are a new object each time and would rebuild
  // the text at every render.
  const xml = useMemo(() => scenes[name](tonesOf(color, isDark)), [name, color, isDark]);
  return <SvgXml xml={xml} width={width} height={height} />;
}
