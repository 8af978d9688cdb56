import { backgroundRows, painter, rowPaths } from './backgroundShapes';

const clip = (id: string) => `<clipPath id="${id}">\n<rect width="479.9" height="1675.4"/>\n</clipPath>`;

/** The faint pattern behind the home and sign-in screens, as the text of an SVG document in the given colour. */
export const BackgroundPattern = painter(() => {
  const shapes = backgroundRows()
    .flatMap((row) => rowPaths(row))
    .join('\n');
  return [
    '<svg viewBox="0 0 480 1676" fill="none" xmlns="http://www.w3.org/2000/svg">',
    '<g clip-path="url(#clip0)">',
    shapes,
    // Both layers together give the pattern its strength.
    '<g clip-path="url(#clip1)">',
    shapes,
    '</g>',
    '</g>',
    '<defs>',
    clip('clip0'),
    clip('clip1'),
    '</defs>',
    '</svg>',
  ].join('\n');
});
