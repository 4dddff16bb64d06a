import { type FunctionComponent, useEffect, useState } from 'react';

interface Source<Props> {
  load: () => Promise<FunctionComponent<Props>>;
  /** Once it has come. */
  Component?: FunctionComponent<Props>;
}

/**
 * A component whose code runs when it is first drawn. In the browser it is a file of its own, which comes then; until it
 * has, nothing shows. React's `lazy` would show nothing for 300 ms, however soon the code is there.
 */
export function fetched<Props extends object>(load: Source<Props>['load']) {
  const source: Source<Props> = { load };
  return (props: Props) => <Arriving source={source} props={props} />;
}

async function arrivalOf<Props>(source: Source<Props>) {
  source.Component = await source.load();
  return source.Component;
}

function Arriving<Props extends object>({ source, props }: { source: Source<Props>; props: Props }) {
  const [Component, setComponent] = useState(() => source.Component);
  const [failure, setFailure] = useState<unknown>();
  useEffect(() => {
    if (!Component) arrivalOf(source).then(arrived => setComponent(() => arrived), setFailure);
  }, []);
  if (failure) throw failure;
  return Component ? <Component {...props} /> : null;
}
