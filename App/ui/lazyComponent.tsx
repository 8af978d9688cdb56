import { type ComponentType, memo, useEffect, useState } from 'react';
import { NotLoadedError } from './messages/ErrorBoundary';

interface Source<Props> {
  load: () => Promise<ComponentType<Props>>;
  loaded?: ComponentType<Props>;
}

/** Loads the module ahead of the first render; where that fails, the render tries again. */
type Preload = { preload: () => Promise<void> };

/** React's own `lazy` would keep the content back for 300 ms at its first render, also when it is there at once. */
function Loaded<Props extends object>({ source, props }: { source: Source<Props>; props: Props }) {
  const [Component, setComponent] = useState(() => source.loaded);
  const [failure, setFailure] = useState<NotLoadedError>();
  useEffect(() => {
    if (Component) return;
    source.load().then(
      (loaded) => setComponent(() => loaded),
      (cause: unknown) => setFailure(new NotLoadedError('A module was not loaded', { cause })),
    );
  }, [source]);
  // Rendered anew after the error, the component tries again.
  if (failure) throw failure;
  return Component && <Component {...props} />;
}

/** A component whose module is loaded when it first renders. Its place needs an error boundary. */
export function lazyComponent<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
): ComponentType<Props> & Preload {
  const source: Source<Props> = {
    load: async () => {
      source.loaded = (await load())[name];
      return source.loaded;
    },
  };
  const preload = () =>
    source.load().then(
      () => undefined,
      () => undefined,
    );
  return Object.assign(
    memo((props: Props) => <Loaded source={source} props={props} />),
    { preload },
  );
}
