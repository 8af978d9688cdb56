/*
 * Holds the drawings as functions that turn a set of tones into the text of an SVG. Each passes
 * its parts to `sheet`, which joins them in the given order on a canvas of 240 by 240, so a later
 * part covers an earlier one and the order of the arguments is the depth of the picture. Parts
 * inherit the sheet's line colour and width unless they set their own. Where things touch, such as
 * hands, feet and the ground, the coordinates are matched by hand across several calls, so moving
 * one part usually means moving its partners.
 */
import {
  at,
  box,
  cloud,
  disc,
  dots,
  form,
  ground,
  HEART,
  LAND,
  person,
  phone,
  plant,
  STAR,
  sheet,
  sparks,
  tint,
  tree,
  WATER,
  writing,
} from './pen';
import type { Tones } from './tones';

/**
 * Nothing is drawn until an entry is called with tones. A scale given to `at`, `person`, `phone`,
 * `plant`, `tree` or `cloud` also scales the lines: at 1.3 a line of 2.5 becomes 3.25 wide.
 */
export const scenes = {
  // The land is painted over the water and leaves a strip of it visible, from 140 down to about
  // 172. The parasol's pole ends at a height of 96, under a canvas that reaches down to 99 there,
  // so the canvas has to come after the pole.
  beach: (t: Tones) =>
    sheet(
      t,
      disc([176, 66], 19, t.paper),
      form('M196 42l4-5M204 54l6-3M206 67h7'),
      tint(WATER, t.middle),
      form('M44 152q7-5 14 0t14 0M96 160q7-5 14 0t14 0M178 152q7-5 14 0t14 0'),
      at(
        [146, 140],
        form('M-18 0H18L12 10H-12Z', t.paper) + form('M-1-4V-44L21-4Z', t.paper) + form('M-6-4V-34L-20-4Z', t.deep),
      ),
      tint(LAND, t.paper),
      form('M30 173C80 170 150 170 205 173'),
      form('M86 200L65 96M62 62l-1-6'),
      form(
        'M20 108C22 78 42 62 62 62C84 60 106 76 112 94C104 91 96 93 90 99C82 93 74 93 66 99C58 97 50 98 44 104C36 101 28 102 20 108Z',
        t.paper,
      ),
      form('M62 62C52 74 46 88 44 104C50 98 58 97 66 99C74 93 82 93 90 99C86 84 76 70 62 62Z', t.deep),
      form('M112 202L126 184M142 206L148 194'),
      form('M116 178L126 190L156 196L172 168L164 166L150 186L130 182L122 174Z', t.deep),
    ),

  // The child's hands meet those of the adults. With a scale of 0.68 the child's left hand lies at
  // 120 - 21 × 0.68 = 105.7 and 164 - 28 × 0.68 = 145; the adult's is at 80 + 25 = 105 and 148 - 3
  // = 145. A change to the scale or to any of the hips pulls them apart.
  family: (t: Tones) =>
    sheet(
      t,
      at([121, 58], form(HEART, t.deep), 1.3),
      sparks([88, 62], [156, 66]),
      ground(192),
      tree([194, 192], t.middle, 0.9),
      person(t, {
        hips: [80, 148],
        shirt: t.line,
        trousers: t.paper,
        hair: 'short',
        arms: [
          [
            [-16, -16],
            [-14, 0],
          ],
          [
            [16, -18],
            [25, -3],
          ],
        ],
      }),
      person(t, {
        hips: [160, 148],
        shirt: t.paper,
        trousers: t.deep,
        hair: 'long',
        arms: [
          [
            [-16, -18],
            [-25, -3],
          ],
          [
            [15, -16],
            [14, 0],
          ],
        ],
      }),
      person(t, {
        hips: [120, 164],
        shirt: t.deep,
        trousers: t.line,
        hair: 'curls',
        scale: 0.68,
        arms: [
          [
            [-14, -26],
            [-21, -28],
          ],
          [
            [14, -26],
            [21, -28],
          ],
        ],
      }),
    ),

  // The outer two lean inwards and raise a hand to the one in the middle: 72 + 28 and 120 - 20
  // both give 100 across, at heights of 105 and 103. The middle figure is drawn last, so that its
  // hands lie on top of theirs.
  friends: (t: Tones) =>
    sheet(
      t,
      cloud([58, 62], t.paper, 0.9),
      cloud([188, 78], t.paper, 0.7),
      sparks([92, 48], [150, 52]),
      dots(t.deep, [120, 36], [74, 88], [168, 50]),
      ground(192),
      person(t, {
        hips: [72, 149],
        shirt: t.deep,
        trousers: t.line,
        hair: 'bun',
        lean: 3,
        arms: [
          [
            [-18, -34],
            [-16, -52],
          ],
          [
            [18, -30],
            [28, -44],
          ],
        ],
      }),
      person(t, {
        hips: [168, 149],
        shirt: t.line,
        trousers: t.paper,
        hair: 'curls',
        lean: -3,
        arms: [
          [
            [-18, -30],
            [-28, -44],
          ],
          [
            [18, -34],
            [17, -52],
          ],
        ],
      }),
      person(t, {
        hips: [120, 149],
        shirt: t.paper,
        trousers: t.deep,
        hair: 'short',
        arms: [
          [
            [-14, -34],
            [-20, -46],
          ],
          [
            [14, -34],
            [20, -46],
          ],
        ],
      }),
    ),

  // The snow caps start from the same peaks as the mountains, 112,74 and 156,98, and must move
  // with them. The stick and the rucksack come before the hiker, who is painted over them. The
  // front hand, at 112 + 27 × 0.95 = 137.7 and 160 - 16 × 0.95 = 144.8, closes around the stick.
  nature: (t: Tones) =>
    sheet(
      t,
      disc([70, 66], 15, t.paper),
      form('M50 172L112 74L140 118L156 98L206 172Z', t.middle),
      form('M112 74L94 102L105 98L113 106L122 97L130 102Z', t.paper),
      form('M156 98L145 113L153 111L160 117L169 115Z', t.paper),
      cloud([180, 64], t.paper, 0.8),
      tint(LAND, t.paper),
      ground(172, 24, 212),
      tree([48, 172], t.deep, 0.95),
      tree([194, 172], t.deep, 0.75),
      form('M141 200L136 140'),
      at([112, 158], form('M-18-34q-9 4-9 18q0 8 6 9l12 0', t.deep)),
      person(t, {
        hips: [112, 160],
        shirt: t.line,
        trousers: t.paper,
        hair: 'bun',
        lean: 5,
        scale: 0.95,
        arms: [
          [
            [-4, -18],
            [4, -8],
          ],
          [
            [18, -14],
            [27, -16],
          ],
        ],
        legs: [
          [
            [-6, 20],
            [-14, 37],
          ],
          [
            [12, 16],
            [10, 40],
          ],
        ],
      }),
    ),

  // The ellipse is the mouth of the horn. Its centre 161,129 is the middle of the horn's front
  // edge from 150,80 to 172,178, and its tilt of 12.5 degrees and half height of 50 follow that
  // edge. The handle comes before the horn, which hides its upper end.
  notice: (t: Tones) =>
    sheet(
      t,
      at(
        [34, 52],
        form('M9 0h46q9 0 9 9v20q0 9-9 9H34L22 50V38H9q-9 0-9-9V9q0-9 9-9z', t.paper) +
          writing(t.middle, [13, 15], 38, 24),
      ),
      form('M92 160L102 200a6 6 0 0 0 7 4.5l5-1a6 6 0 0 0 4.5-7L110 156Z', t.paper),
      form('M62 128L150 80L172 178L78 164Z', t.paper),
      form('M62 128L84 116L94 166L78 164Z', t.deep),
      form('M60 128a9 9 0 0 0-7 11l3.5 17a9 9 0 0 0 11 7l11-2L70 126Z', t.line),
      `<ellipse cx="161" cy="129" rx="14" ry="50" transform="rotate(-12.5 161 129)" fill="${t.middle}"/>`,
      disc([165, 128], 6.5, t.line),
      form('M188 104l15-9M193 124l18-2M192 145l16 6'),
      sparks([138, 54], [60, 188]),
      dots(t.deep, [116, 44], [178, 62], [142, 198], [42, 122]),
    ),

  // The icing has to end where it began. On the lower tier six drops of 12.3 lead back across 73.8
  // of the 74 units; on the upper one four drops of 12 cover exactly 48. The upper tier reaches
  // down to 128 + 28 = 156, the top of the lower one.
  party: (t: Tones) =>
    sheet(
      t,
      form('M30 62Q78 92 122 66Q166 92 212 60'),
      form('M48 72l2 17l13-10zM82 79l6 15l11-15zM134 72l4 16l12-10zM172 79l9 13l8-17z', t.deep),
      form('M54 146C58 166 50 180 56 196M184 144C180 164 190 178 184 196'),
      form('M54 104c11 0 17 8 17 19c0 12-8 23-17 23s-17-11-17-23c0-11 6-19 17-19zM50 150h8l-4-5z', t.paper),
      form('M186 102c11 0 17 8 17 19c0 12-8 23-17 23s-17-11-17-23c0-11 6-19 17-19zM182 148h8l-4-5z', t.line),
      ground(196),
      box([84, 156], 74, 38, 6, t.paper),
      form(
        'M84 170q0-14 7-14h60q7 0 7 14q-6 8-12.3 0q-6 8-12.3 0q-6 8-12.3 0q-6 8-12.3 0q-6 8-12.3 0q-6 8-12.3 0z',
        t.deep,
      ),
      box([97, 128], 48, 28, 5, t.paper),
      form('M97 138q0-10 6-10h36q6 0 6 10q-6 7-12 0q-6 7-12 0q-6 7-12 0q-6 7-12 0z', t.middle),
      form('M109 128v-13M121 128v-13M133 128v-13'),
      form(
        'M109 110c-4-3 0-6 0-9c3 3 4 7 0 9zM121 110c-4-3 0-6 0-9c3 3 4 7 0 9zM133 110c-4-3 0-6 0-9c3 3 4 7 0 9z',
        t.line,
      ),
      form('M74 195H168'),
      sparks([84, 118], [158, 122]),
      dots(t.deep, [72, 100], [120, 88], [154, 104], [96, 106]),
    ),

  // Flames and fins come before the hull, which hides their inner ends. The clouds come last and
  // cover the tip of the flame. They are a form without an outline, and only their upper edge is
  // drawn again as a line, so that their lower edge runs out into the soft ground.
  rocket: (t: Tones) =>
    sheet(
      t,
      sparks([62, 62], [184, 96]),
      dots(t.deep, [52, 98], [176, 56], [80, 40], [194, 128]),
      form('M106 152C104 168 112 178 120 192C128 178 136 168 134 152Z', t.paper),
      form('M113 152C112 162 116 168 120 176C124 168 128 162 127 152Z', t.deep),
      form('M92 106C78 114 72 128 74 150L98 138ZM148 106C162 114 168 128 166 150L142 138Z', t.deep),
      form(
        'M120 32C142 52 152 78 150 104C149 124 144 140 138 152H102C96 140 91 124 90 104C88 78 98 52 120 32Z',
        t.paper,
      ),
      form('M120 32C132 43 140 56 145 70H95C100 56 108 43 120 32Z', t.line),
      disc([120, 98], 13, t.middle),
      form('M112 101a9 9 0 0 1 7-10'),
      form('M104 140H136'),
      tint(
        'M36 186C62 176 78 190 92 186C104 178 114 188 122 188C134 180 146 190 156 186C172 178 188 182 200 184C180 208 154 218 126 220C88 223 56 208 36 186Z',
        t.paper,
      ),
      form(
        'M36 187a14 14 0 0 1 24-6a16 16 0 0 1 28 2a14 14 0 0 1 22 3M130 188a14 14 0 0 1 22-4a16 16 0 0 1 28-2a14 14 0 0 1 20 3',
      ),
    ),

  // The fourth tile is a bare `rect` because `box` can't draw a dashed edge. Places on the screen
  // count from the phone's corner, and the phone ends at 49.5 + 148 = 197.5, on the ground. The
  // magnifier's handle starts about 27 from the centre of the glass, right at its rim. The mouth's
  // curve bends upwards in the middle, which makes the face a sad one.
  sdkServicesNotFound: (t: Tones) =>
    sheet(
      t,
      cloud([54, 76], t.paper, 0.8),
      ground(198),
      plant(t, [190, 197], 1.1),
      phone(
        t,
        [70, 49.5],
        `${box([12, 22], 27, 27, 6, t.pale)}${box([45, 22], 27, 27, 6, t.pale)}${box([12, 56], 27, 27, 6, t.pale)}<rect x="45" y="56" width="27" height="27" rx="6" stroke-dasharray="4 5"/>${writing(t.middle, [14, 100], 54, 40)}`,
      ),
      form('M166 152L186 174', t.line),
      `<path d="M168 154L184 171" stroke-width="8"/>`,
      disc([148, 132], 27, t.paper),
      disc([148, 132], 20, t.pale),
      form('M141 127v.01M155 127v.01M140 141q8-7 16 0'),
      sparks([182, 86]),
      dots(t.deep, [48, 118], [172, 64], [56, 150]),
    ),

  // Things that hang or stand are tucked under what follows them: the lamp's cord ends at 52 below
  // a shade that begins at 50, and the desk's legs start at 144 behind a top that reaches 145. The
  // chair comes last, because its back rises in front of the desk.
  spaces: (t: Tones) =>
    sheet(
      t,
      box([44, 50], 52, 60, 5, t.paper),
      form('M70 50v60M44 80h52'),
      form('M136 24V52'),
      form('M116 70a20 20 0 0 1 40 0z', t.deep),
      form('M128 77l-3 7M136 77v8M144 77l3 7'),
      ground(198),
      form('M54 144V197M186 144V197'),
      box([42, 136], 156, 9, 4, t.paper),
      box([106, 96], 58, 34, 4, t.paper),
      tint('M111 101h48v24h-48z', t.middle),
      form('M135 130v6M124 136h22'),
      plant(t, [182, 136], 0.8),
      form('M62 136v-9h30v9M66 127v-8h22v8', t.deep),
      form('M135 190V178M117 198l18-8l18 8'),
      form('M107 172q0-6 6-6h44q6 0 6 6t-6 6h-44q-6 0-6-6z', t.deep),
      form('M116 166c-6-14-4-24 2-24h34c6 0 8 10 2 24z', t.paper),
    ),

  // Dashes of 1 with round ends and gaps of 7 make the flight path a row of dots. The straps'
  // colour starts at 119.5 and ends at 188.5, just inside the case, so that it doesn't paint over
  // the outline at 118 and 190. The wheels are lines of length 1 and width 8, which look round.
  trip: (t: Tones) =>
    sheet(
      t,
      cloud([64, 70], t.paper, 0.9),
      `<path d="M44 118C74 92 108 96 128 84" stroke-dasharray="1 7"/>`,
      at(
        [164, 66],
        `<g transform="rotate(-24)">${form('M-8-3L-20-24h8L10-4zM-8 4L-18 22h8L10 5z', t.deep)}${form('M-32-14h6l8 10H22c8 0 13 3 13 5s-5 5-13 5H-22c-4 0-6-3-7-7z', t.paper)}${form('M14 0h.01M7 0h.01M0 0h.01')}</g>`,
      ),
      ground(198),
      form('M100 118V98h36v20M107 118v-13h22v13'),
      box([70, 118], 96, 72, 10, t.paper),
      tint('M84 119.5h10v69H84zM142 119.5h10v69h-10z', t.deep),
      form('M84 118v72M94 118v72M142 118v72M152 118v72'),
      at([118, 154], form(HEART, t.line), 1.1),
      `<path d="M86 194v1M150 194v1" stroke-width="8"/>`,
      form('M186 197v-30', t.line),
      form('M186 172c-2-12-10-18-20-17c0 10 8 17 20 17zM186 164c0-14 6-22 18-24c2 12-4 21-18 24z', t.middle),
      sparks([60, 140]),
      dots(t.deep, [198, 108], [52, 166], [112, 52]),
    ),

  // At a scale of 1.08 the phone is 159.8 high and ends at 203.8, on the ground at 204; another
  // scale needs another place. The bar is two lines over each other: the full track of 52 in a
  // middle tone, then 34 of it, about two thirds, in the line colour.
  updateApp: (t: Tones) =>
    sheet(
      t,
      cloud([56, 88], t.paper, 0.9),
      cloud([190, 128], t.paper, 0.8),
      ground(204),
      phone(
        t,
        [72, 44],
        `${disc([42, 64], 26, t.pale)}${form('M27 62a15.5 15.5 0 0 1 27-9M54 43v10H44M57 66a15.5 15.5 0 0 1-27 9M30 85V75h10')}<path d="M16 112h52" stroke="${t.middle}" stroke-width="7"/><path d="M16 112h34" stroke-width="7"/>${writing(t.middle, [26, 128], 32)}`,
        1.08,
      ),
      sparks([52, 132], [184, 78], [174, 54]),
      dots(t.deep, [62, 56], [192, 168], [44, 164]),
    ),

  // The building is symmetrical about 120, as the columns at 78 and 152 show with their width of
  // 10: one ends 32 before the middle and the other starts 32 after it. The wall comes before the
  // steps, which cover its foot from 174 down. The pin's tip at 82 stays clear of the roof, which
  // begins at 92.
  campus: (t: Tones) =>
    sheet(
      t,
      cloud([54, 84], t.paper, 0.8),
      cloud([192, 96], t.paper, 0.7),
      ground(194),
      tree([42, 194], t.deep, 0.9),
      tree([198, 194], t.deep, 1),
      form('M66 134H174V182H66z', t.paper),
      form('M120 92L182 126a4 4 0 0 1-2 8H60a4 4 0 0 1-2-8z', t.middle),
      disc([120, 118], 7, t.paper),
      form('M78 142h10v32H78zM100 142h10v32h-10zM130 142h10v32h-10zM152 142h10v32h-10z', t.pale),
      form('M62 174H178v9H62zM54 183H186v11H54z', t.paper),
      form('M120 82C112 70 103 62 103 50a17 17 0 0 1 34 0c0 12-9 20-17 32z', t.line),
      disc([120, 50], 6.5, t.paper),
      sparks([82, 58], [160, 64]),
    ),

  // The bell's centre at 120 is the middle of the phone, 78 + 42. With its clapper it ends at
  // about 126, above the two entries, of which the first starts at 48 + 98 = 146. The bubbles
  // stand free on both sides of the phone, which spans 78 to 162.
  notificationsOnboarding: (t: Tones) =>
    sheet(
      t,
      ground(196),
      phone(t, [78, 48], `${box([12, 98], 60, 16, 5, t.pale)}${box([12, 120], 60, 16, 5, t.pale)}`),
      at(
        [120, 104],
        `${form('M0-28a19 19 0 0 1 19 19c0 14 4 18 8 23H-27c4-5 8-9 8-23A19 19 0 0 1 0-28zM0-28v-6', t.middle)}${form('M-8 14a8 8 0 0 0 16 0z', t.line)}${disc([17, -24], 8, t.line)}`,
      ),
      at(
        [22, 60],
        form('M8 0h36q8 0 8 8v14q0 8-8 8H24L12 39v-9H8q-8 0-8-8V8q0-8 8-8z', t.paper) +
          writing(t.middle, [11, 11], 30, 18),
      ),
      at(
        [172, 128],
        form('M8 0h32q8 0 8 8v14q0 8-8 8h-2v9l-11-9H8q-8 0-8-8V8q0-8 8-8z', t.paper) +
          at([24, 15], form(HEART, t.line), 0.8),
      ),
      sparks([186, 84], [50, 134]),
      dots(t.deep, [60, 164], [178, 58], [196, 106]),
    ),

  // The dashed place on the screen stays empty, while the tilted card lies over the phone's right
  // edge: it starts at 136 and the phone ends at 150. The card turns about its own upper left
  // corner, since `at` moves it before the inner group rotates it. Card, pointer and gear must
  // follow the phone to lie on top.
  configuration: (t: Tones) =>
    sheet(
      t,
      ground(196),
      phone(
        t,
        [66, 48],
        `${box([10, 20], 64, 30, 6, t.middle)}${writing(t.paper, [18, 31], 30, 18)}${box([10, 56], 29, 34, 6, t.pale)}<rect x="45" y="56" width="29" height="34" rx="6" stroke-dasharray="4 5"/>${box([10, 96], 64, 38, 6, t.pale)}${form('M20 126v-10M31 126v-18M42 126v-12M53 126v-20M64 126v-15')}`,
      ),
      at(
        [136, 92],
        `<g transform="rotate(9)">${box([0, 0], 46, 46, 8, t.paper)}${disc([23, 19], 8, t.deep)}${writing(t.middle, [12, 36], 22)}</g>`,
      ),
      form('M166 130l5 26l6-7l9 11l6-5l-9-11l9-2z', t.line),
      at(
        [52, 70],
        form(
          'M0-17l4 1l1 5l4 2l5-2l4 5l-3 4v4l3 4l-4 5l-5-1l-4 2l-1 5h-7l-2-5l-4-2l-5 1l-3-5l3-4v-4l-3-4l3-5l5 2l4-2l2-5z',
          t.paper,
        ) + disc([0.5, 0], 5.5, t.middle),
      ),
      sparks([186, 74], [46, 128]),
      dots(t.deep, [160, 60], [196, 176], [42, 160]),
    ),

  // Each entry turns about a fixed point of the canvas, not about its own centre, so the tilt also
  // shifts it. The first has its middle at 104,76 and turns by -8 degrees about 100,120, which
  // moves it some 6 units to the left. The star is inside the second group and tilts with its
  // entry.
  favorites: (t: Tones) =>
    sheet(
      t,
      `<g transform="rotate(-8 100 120)">${box([52, 58], 104, 36, 8, t.paper)}${box([60, 66], 20, 20, 5, t.middle)}${writing(t.middle, [90, 72], 46, 30)}</g>`,
      `<g transform="rotate(4 120 130)">${box([60, 106], 112, 38, 8, t.paper)}${box([69, 115], 20, 20, 5, t.deep)}${writing(t.middle, [100, 121], 34, 24)}${at([155, 125], form(STAR, t.line), 0.9)}</g>`,
      `<g transform="rotate(-4 110 180)">${box([54, 156], 104, 36, 8, t.paper)}${box([62, 164], 20, 20, 5, t.middle)}${writing(t.middle, [92, 170], 44, 28)}</g>`,
      at([172, 82], form(HEART, t.line), 2.2),
      form('M159 74q1-7 8-8'),
      at([186, 162], form(HEART, t.deep), 1.1),
      sparks([44, 118], [196, 122]),
      dots(t.deep, [140, 40], [48, 92], [188, 188], [44, 152]),
    ),

  // The figure comes after the phone and stands in front of its left edge. The raised hand is at
  // about 69,100, from 92 - 22 × 1.06 and 157 - 54 × 1.06; the two short curves on either side of
  // it show the waving and have to move with it.
  welcome: (t: Tones) =>
    sheet(
      t,
      cloud([176, 40], t.paper, 0.8),
      ground(202),
      phone(
        t,
        [104, 54],
        `${box([12, 22], 60, 56, 8, t.pale)}${form('M42 31L64 43a2 2 0 0 1-1 3.5H21a2 2 0 0 1-1-3.5z', t.line)}${form('M26 51v12M37 51v12M47 51v12M58 51v12M20 68h44')}${writing(t.middle, [18, 92], 48, 34)}${box([16, 114], 52, 16, 8, t.deep)}`,
      ),
      plant(t, [206, 201], 0.9),
      person(t, {
        hips: [92, 157],
        shirt: t.line,
        trousers: t.paper,
        hair: 'curls',
        scale: 1.06,
        arms: [
          [
            [-20, -34],
            [-22, -54],
          ],
          [
            [16, -14],
            [13, -1],
          ],
        ],
      }),
      form('M54 92q-6 6-5 14M82 84q6 2 8 8'),
      sparks([66, 62], [204, 96]),
      dots(t.deep, [90, 46], [206, 136], [36, 140]),
    ),

  // The rider fits the bicycle in three places: the hips at 95 are over the saddle from 86 to 100,
  // the front hand at 95 + 50 = 145 and 134 - 8 = 126 is on the handlebar, and the feet are close
  // to the crank at 112,178. The wheels reach down to 176 + 25 = 201, just above the ground at
  // 202.
  final: (t: Tones) =>
    sheet(
      t,
      cloud([56, 74], t.paper, 0.9),
      cloud([188, 66], t.paper, 0.7),
      tree([200, 201], t.middle, 0.9),
      ground(202),
      disc([72, 176], 25, t.paper),
      disc([158, 176], 25, t.paper),
      disc([72, 176], 3, t.line),
      disc([158, 176], 3, t.line),
      form('M72 176L94 142H144L112 178H72M94 142L112 178M158 176L141 126h10M86 138h14'),
      disc([112, 178], 6, t.deep),
      person(t, {
        hips: [95, 134],
        shirt: t.line,
        trousers: t.paper,
        hair: 'bun',
        lean: 13,
        arms: [
          [
            [0, -38],
            [4, -62],
          ],
          [
            [34, -18],
            [50, -8],
          ],
        ],
        legs: [
          [
            [34, 14],
            [20, 34],
          ],
          [
            [24, 24],
            [12, 50],
          ],
        ],
      }),
      sparks([70, 110], [150, 84], [92, 48]),
      dots(t.deep, [126, 42], [176, 112], [44, 130]),
    ),

  // Each stair is 18 higher than the one before. The climber's feet differ by 20 in height, which
  // the scale of 0.9 turns into the same 18, so each foot rests on a stair of its own. The tinted
  // panels are 2 units apart and let the paper show between them.
  motivation: (t: Tones) =>
    sheet(
      t,
      cloud([64, 80], t.paper, 0.9),
      form('M36 200V182H78V164H118V146H158V128H202V200Z', t.paper),
      tint('M38 184h40v14H38zM80 166h38v32H80zM120 148h38v50h-38zM160 130h40v68h-40z', t.middle),
      form('M36 200V182H78V164H118V146H158V128H202V200Z'),
      form('M184 128V64'),
      form('M184 66c10-7 16 5 27-1v24c-11 6-17-6-27 1z', t.line),
      person(t, {
        hips: [110, 121],
        shirt: t.line,
        trousers: t.paper,
        hair: 'short',
        lean: 6,
        scale: 0.9,
        arms: [
          [
            [-10, -16],
            [-15, -6],
          ],
          [
            [22, -30],
            [30, -44],
          ],
        ],
        legs: [
          [
            [-2, 24],
            [-12, 44],
          ],
          [
            [22, 2],
            [22, 24],
          ],
        ],
      }),
      at([148, 56], form(STAR, t.deep), 1.1),
      sparks([118, 42], [58, 124]),
      dots(t.deep, [92, 50], [44, 150], [164, 84]),
    ),

  // The board is drawn over the open top of the cap, and the tassel over the board, from near its
  // middle to the right and down. The books are stacked by numbers: the upper one ends at 146 + 22
  // = 168, where the lower one starts.
  graduation: (t: Tones) =>
    sheet(
      t,
      ground(196),
      box([62, 168], 116, 26, 5, t.paper),
      form('M74 168v26M84 168v26'),
      box([72, 146], 100, 22, 5, t.deep),
      form('M160 146v22'),
      form('M82 96V126C92 140 148 140 158 126V96Z', t.paper),
      form('M120 56L198 90L120 124L42 90Z', t.line),
      tint('M120 64L178 89L120 114L62 89Z', t.deep),
      form('M120 88L182 98V124'),
      form('M182 124l-6 18h12z', t.paper),
      at(
        [48, 176],
        `<g transform="rotate(-24)">${box([-8, -32], 16, 44, 5, t.paper)}${form('M-8-12h16M-8-6h16', t.line)}</g>`,
      ),
      sparks([70, 52], [182, 60]),
      dots(t.deep, [94, 44], [146, 42], [44, 122], [202, 158]),
    ),

  // The empty list of legs is needed: left out, `person` would give the figure standing legs,
  // which would show below the desk. The laptop follows the figure and hides its hands, which lie
  // at about 106 and 130 across and 129 down, inside the lid. The desk top covers the upper ends
  // of its legs.
  officeWork: (t: Tones) =>
    sheet(
      t,
      box([42, 58], 44, 34, 4, t.paper),
      form('M48 86l11-13l8 8l5-5l8 10'),
      disc([180, 74], 17, t.paper),
      form('M180 64v10l6 5'),
      ground(202),
      person(t, {
        hips: [118, 134],
        shirt: t.line,
        trousers: t.paper,
        hair: 'long',
        scale: 1.15,
        legs: [],
        arms: [
          [
            [-22, -10],
            [-10, -4],
          ],
          [
            [22, -10],
            [10, -4],
          ],
        ],
      }),
      form('M56 154V201M184 154V201'),
      box([40, 146], 160, 9, 4, t.paper),
      form('M90 146l-6-30q-1-4 3-4h62q4 0 3 4l-6 30z', t.deep),
      disc([118, 129], 4, t.paper),
      plant(t, [178, 146], 0.7),
      form('M58 146v-14h14v14zM72 135h3q4 0 4 4t-4 4h-3', t.paper),
      form('M62 126q-3-4 0-8M68 126q-3-4 0-8'),
      sparks([118, 44]),
      dots(t.deep, [150, 50], [204, 112], [38, 116], [98, 62]),
    ),
};

/**
 * Taken from the keys, so a scene added above can be named at once in `Scene` and in the sets of
 * illustrations, while an unknown name fails the type check.
 */
export type SceneName = keyof typeof scenes;
