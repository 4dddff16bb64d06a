import { lazyComponent } from '#/components/global/lazyComponent';
import { LazyMount } from '#/components/global/sheets/LazyMount';
import type { OpenSheetProps } from './OpenSheet';

const OpenSheet = lazyComponent(async () => (await import('./OpenSheet')).OpenSheet, null);

/** The sheets of an import, of which one is open at a time. */
export const ImportSheets = ({ open, record }: OpenSheetProps) => (
  <LazyMount isOpen={open !== null}>{() => <OpenSheet open={open} record={record} />}</LazyMount>
);
