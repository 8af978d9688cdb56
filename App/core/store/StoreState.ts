/**
 * The whole store. Each slice module adds its own key by declaration merging, so that a feature's state
 * is typed in the feature's folder and nothing here has to know it.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the slices fill it
export interface StoreState {}
