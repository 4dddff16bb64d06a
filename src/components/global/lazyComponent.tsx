import { type FunctionComponent, type ReactNode, useEffect, useState } from 'react';
import { useHidePageWhile } from '../stack/stack';
import { Box } from './Box';
import { Spinner } from './notices/Spinner';
import { useHasElapsed } from './useHasElapsed';

interface Source<Props> {
  load: () => Promise<FunctionComponent<Props>>;
  /** Shown until the component has loaded. */
  loading: ReactNode;
  /** The component, once it has loaded. */
  Component?: FunctionComponent<Props>;
}

/**
 * Lazy loading: the component's code loads when it is first rendered. In the browser, it is a separate file. React's
 * own `lazy` would show nothing for 300 ms, even if the code has already loaded. For anything smaller than a screen,
 * pass null as `loading`.
 */
export function lazyComponent<Props extends object>(
  load: Source<Props>['load'],
  loading: ReactNode = <DelayedSpinner />,
) {
  const source: Source<Props> = { load, loading };
  return (props: Props) => <LazyRenderer source={source} props={props} />;
}

async function loadComponent<Props>(source: Source<Props>) {
  source.Component = await source.load();
  return source.Component;
}

function LazyRenderer<Props extends object>({ source, props }: { source: Source<Props>; props: Props }) {
  const [Component, setComponent] = useState(() => source.Component);
  const [failure, setFailure] = useState<unknown>();
  useEffect(() => {
    if (!Component) loadComponent(source).then(loaded => setComponent(() => loaded), setFailure);
  }, [Component, source]);
  if (failure) throw failure;
  return Component ? <Component {...props} /> : source.loading;
}

/**
 * On a phone, the code of every screen is available at once. In a browser with a slow connection, it may take a while.
 */
function DelayedSpinner() {
  const isLate = useHasElapsed(500);
  useHidePageWhile(!isLate);
  return (
    isLate && (
      <Box flex={1} alignItems="center" justifyContent="center">
        <Spinner />
      </Box>
    )
  );
}
