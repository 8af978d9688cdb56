/** A vector animation as its file holds it. */
export interface AnimationData {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: object[];
  layers: object[];
}

/** Each is loaded when it is first shown. */
const files = {
  loadingAnimationLight: () => import('./loadingAnimationLight.json'),
  loadingAnimationDark: () => import('./loadingAnimationDark.json'),
  sdkLoadingAnimation: () => import('./sdkLoadingAnimation.json'),
  clockAnimation: () => import('./clockAnimation.json'),
} satisfies Record<string, () => Promise<{ default: AnimationData }>>;

export type AnimationName = keyof typeof files;

const channels = (color: string) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16) / 255);

/** The animation of the name; with a colour, all its forms are filled with it. */
export async function loadAnimation(name: AnimationName, color?: string): Promise<AnimationData> {
  const { default: data } = await files[name]();
  if (!color) return data;
  const fill = { a: 0, k: [...channels(color), 1] };
  return JSON.parse(JSON.stringify(data), (_key, value) => (value?.ty === 'fl' ? { ...value, c: fill } : value));
}
