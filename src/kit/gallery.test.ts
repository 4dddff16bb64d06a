import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import * as kit from '#/components/global';
import * as pictures from '#/icons';

const samples = join(__dirname, 'samples');
const sampleCode = readdirSync(samples)
  .map(file => readFileSync(join(samples, file), 'utf8'))
  .join();

const EXCEPTIONS = [
  // Numbers and styles, which can't be shown by themselves.
  ...['LARGE_TITLE_HEIGHT', 'OVERLAP_HEIGHT', 'SUB_TITLE_HEIGHT', 'styles'],
  ...['AppToast', 'FocusAwareStatusBar', 'SafeArea', 'SingleSpace', 'TextSpace'],
  // Shown as a part of other components.
  ...['PageHeaderIconButton', 'PageHeaderTitle', 'PageNavBarIconButton', 'PageNavBarTitle'],
  ...['SimpleDataDefaultSeparator', 'SimpleDataHeaderItem', 'SimpleDataRawItem', 'SimpleDataTableHeader'],
  ...['SimpleDataTableRow', 'VirtualizedSimpleDataTable', 'BaseGradientMeterChart'],
];

test('the gallery shows every public component of the design kit', () => {
  const components = Object.keys(kit).filter(name => !(name in pictures));
  const missing = components.filter(name => !new RegExp(`<${name}\\b`).test(sampleCode));
  expect(missing.sort()).toEqual(EXCEPTIONS.sort());
});
