/*
 * Fills the app's real store with messages, times many small actions on it and records which
 * storage keys are written meanwhile. The promise of the result is left on `globalThis` for the
 * benchmark to await.
 */
import ConfigActions from '../../App/core/config/configSlice';
import NotificationsActions from '../../App/core/notifications/notificationsSlice';
import { createStore } from '../../App/core/store/createStore';
import { features } from '../../App/features';
import { frameFeatures } from '../../App/navigation/frameFeatures';
import { appStorage } from '../../App/platform/appStorage';

const ACTIONS = 2000;
/**
 * 10,000 bodies of 460 characters make 4.6 MB, and the other fields bring it near 5.
 */
const received = Array.from({ length: 10_000 }, (_, messageId) => ({
  title: `Message ${messageId}`,
  body: 'x'.repeat(460),
  datestamp: messageId,
  messageId,
}));

/** The cost of an action while the store holds 5 MB, and what the change of one small slice writes. */
async function measure() {
  const store = await createStore([...frameFeatures, ...features]);
  store.dispatch(NotificationsActions.notificationsSuccess(received));
  // Leaves time for the writes of this filling, which should not count below.
  await new Promise((resolve) => setTimeout(resolve, 2000));

  const written = new Set<string>();
  const write = appStorage.write;
  appStorage.write = (entries) => {
    for (const [key, text] of entries) written.add(`${key} (${Math.ceil(text.length / 1024)} kB)`);
    return write(entries);
  };

  const start = performance.now();
  for (let index = 0; index < ACTIONS; index += 1) {
    // The index makes each value new, so no action repeats the state before it.
    store.dispatch(ConfigActions.setCampus([], String(index)));
  }
  const cost = (performance.now() - start) / ACTIONS;
  await new Promise((resolve) => setTimeout(resolve, 1000));
  return { cost, written: [...written] };
}

Object.assign(globalThis, { measured: measure() });
