import { fetched } from '#/components/global/fetched';
import { WhenOpened } from '#/components/global/sheets/WhenOpened';
import type { OpenSheetProps } from './OpenSheet';

const OpenSheet = fetched(async () => (await import('./OpenSheet')).OpenSheet, null);

/** The sheets of an import, of which one is open at a time. */
export const ImportSheets = ({ open, record }: OpenSheetProps) => (
  <WhenOpened isOpen={open !== null}>{() => <OpenSheet {...{ open, record }} />}</WhenOpened>
);
