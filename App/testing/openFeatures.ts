import { API, type RequestOptions } from '../core/api/API';
import { readAnswer } from '../core/api/readAnswer';
import { configSlice } from '../core/config/configSlice';
import type { Action } from '../core/store/action';
import { createStore } from '../core/store/createStore';
import type { StoreFeature } from '../core/store/feature';
import { appStorage } from '../platform/appStorage';

interface Call extends RequestOptions {
  method: string;
  path: string;
}

const METHODS = ['get', 'post', 'put', 'del'] as const;

/**
 * For tests: features in a store of their own, and a back end that answers by path. An `Error` as the answer fails the
 * call, and so does a path without one; what is a function is called with the call's options.
 */
export async function openFeatures(features: readonly StoreFeature[], answers: Record<string, unknown> = {}) {
  jest.spyOn(console, 'log').mockReturnValue(undefined);
  const calls: Call[] = [];
  for (const method of METHODS) {
    jest.spyOn(API, method).mockImplementation(async (path, options) => {
      calls.push({ method, path, ...options });
      const found = answers[path];
      const answer = typeof found === 'function' ? await found(options) : found;
      if (answer instanceof Error) throw answer;
      if (!(path in answers)) throw new Error(`Not expected: ${path}`);
      return { data: readAnswer(answer, options) as never, headers: {} };
    });
  }
  const slices = features.some((feature) => feature.slices.includes(configSlice)) ? [] : [configSlice];
  // The store of the test before may have written what it keeps.
  await appStorage.removeAll('');
  const store = await createStore([...features, { slices, bindings: [] }]);
  return {
    store,
    answers,
    calls,
    /** The state after the request and its answers. */
    async ask(request: Action) {
      store.dispatch(request);
      await new Promise((resolve) => setTimeout(resolve, 0));
      return store.getState();
    },
  };
}
