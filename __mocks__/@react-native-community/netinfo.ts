/**
 * No listener is ever called, and unsubscribing does nothing.
 */
export default { addEventListener: () => () => undefined, configure: () => undefined };
