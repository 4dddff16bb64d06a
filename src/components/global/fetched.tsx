import { type FunctionComponent, type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native';
import { useHeldPage } from '../stack/stack';
import { Box } from './Box';
import { colors } from './theme/colors';
import { useIsLate } from './useIsLate';

interface Source<Props> {
  load: () => Promise<FunctionComponent<Props>>;
  /** Stands in until it has come. */
  loading: ReactNode;
  /** Once it has come. */
  Component?: FunctionComponent<Props>;
}

/**
 * A component whose code runs when it is first drawn. In the browser it is a file of its own, which comes then. React's
 * `lazy` would show nothing for 300 ms, however soon the code is there. What is less than a screen passes null as `loading`.
 */
export function fetched<Props extends object>(
  load: Source<Props>['load'],
  loading: ReactNode = <LateLoader />,
) {
  const source: Source<Props> = { load, loading };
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
  }, [Component, source]);
  if (failure) throw failure;
  return Component ? <Component {...props} /> : source.loading;
}

/** A phone has every screen's code at hand; a browser on a slow line may have to wait for it. */
function LateLoader() {
  const { t } = useTranslation();
  const isLate = useIsLate(500);
  useHeldPage(!isLate);
  return (
    isLate && (
      <Box flex={1} alignItems="center" justifyContent="center">
        <ActivityIndicator aria-label={t('common.loading')} color={colors.primaryColor} />
      </Box>
    )
  );
}
