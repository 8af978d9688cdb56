import { type ComponentType, useEffect, useState } from 'react';

interface Source<Props> {
  load: () => Promise<ComponentType<Props>>;
  loaded?: ComponentType<Props>;
}

/** React's own `lazy` would keep the content back for 300 ms at its first drawing, also when it is there at once. */
function Loaded<Props extends object>({ source, props }: { source: Source<Props>; props: Props }) {
  const [Component, setComponent] = useState(() => source.loaded);
  const [failure, setFailure] = useState<{ error: unknown }>();
  useEffect(() => {
    if (Component) return;
    source.load().then(
      (loaded) => {
        source.loaded = loaded;
        setComponent(() => loaded);
      },
      (error: unknown) => setFailure({ error }),
    );
  }, [source]);
  // A browser may have lost the connection. Drawn anew after the error, the component tries again.
  if (failure) throw failure.error;
  return Component && <Component {...props} />;
}

/** A component whose module is loaded when it is first drawn. Its place needs an error boundary. */
export function lazyComponent<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
): ComponentType<Props> {
  const source: Source<Props> = { load: async () => (await load())[name] };
  return (props: Props) => <Loaded source={source} props={props} />;
}
