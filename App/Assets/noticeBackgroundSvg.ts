import { backgroundRows, movedRow, painter, rowPaths, type ShapeRow } from './backgroundShapes';

const SCALE = [360 / 480, 1258 / 1676] as const;

/** The rows of the pattern that make one motif here, and in how many groups each row's paths lie. */
const MOTIFS: [row: number, groups: number][][] = [
  [[0, 0]],
  [[1, 0]],
  [[2, 0]],
  [[3, 0]],
  [
    [4, 2],
    [5, 3],
  ],
  [
    [6, 1],
    [7, 3],
  ],
  [[8, 1]],
  [[9, 2]],
  [[10, 2]],
  [[11, 2]],
  [[12, 1]],
  [[13, 2]],
  [[14, 1]],
  [[15, 1]],
  [[16, 2]],
  [
    [17, 1],
    [18, 3],
  ],
  [[19, 2]],
  [[20, 2]],
  [[21, 2]],
  [[22, 1]],
  [[23, 0]],
];

/** Three diamonds are stronger than in the pattern, and the upper wavy lines lie at the left edge. */
function noticeRow(row: ShapeRow, index: number): ShapeRow {
  if (index === 2 || index === 3 || index === 23) return { ...row, opacity: 0.03 };
  return index === 13 ? movedRow(row, -187.5, 27.7) : row;
}

/** The faint forms behind notices, as the text of an SVG document in the given colour. */
export const noticeBackgroundSvg = painter(() => {
  const rows = backgroundRows().map(noticeRow);
  const motifs = MOTIFS.flatMap((parts) => {
    const [first] = parts;
    const group = (lines: string[]) => [`<g opacity="${rows[first?.[0] ?? 0]?.opacity}">`, ...lines, '</g>'];
    const lines = parts.flatMap(([index, groups]) => {
      const row = rows[index];
      const paths = row ? rowPaths(row, SCALE) : [];
      if (groups < 2) return paths;
      const each = paths.flatMap((path) => group([path]));
      return groups === 2 ? each : group(each);
    });
    return first?.[1] ? group(lines) : lines;
  });
  return `${[
    '<svg viewBox="0 0 360 1258" fill="none" xmlns="http://www.w3.org/2000/svg">',
    '<g clip-path="url(#clip0_7568_81655)">',
    ...motifs,
    '</g>',
    '<defs>',
    '<clipPath id="clip0_7568_81655">',
    '<rect width="479.9" height="1675.4" fill="white"/>',
    '</clipPath>',
    '</defs>',
    '</svg>',
  ].join('\n')}\n`;
});

export default noticeBackgroundSvg;
