/*
 * Supplies the parts of a table: the header, the rows, the usual cell and the usual separator.
 * Header and rows size their cells with the same function from the same columns and layout
 * options, which is what lines them up. A cell's content passes through up to two stages: the
 * column's own formatter, then a default one that turns a text into an element. Content from a
 * column's formatter that isn't a text skips the second stage.
 */
import { memo, type ReactNode } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box, type BoxProps } from '../Box';
import { Text } from '../Text';
import testID from '../testID';
import { testIds } from '../testIds';
import type { TextVariant } from '../theme/textVariants';

/** A record to show. If it has an `id`, that is its key in the list. */
export type TableItem = object & { id?: string | number };

interface CellLayout {
  /** By column. Other columns are as wide as their content. */
  columnWidth?: Record<string, DimensionValue>;
  /** The space between two cells. */
  columnGap?: DimensionValue;
}

/**
 * Each cell but the last gets the gap after it; the last grows to the row's end and aligns its
 * content to the right. With three columns, indexes 0 and 1 get `marginEnd` and index 2 gets
 * `styles.last`. A single column counts as the last, so it is aligned to the right.
 */
const cellStyle = (columns: string[], index: number, { columnWidth, columnGap }: CellLayout): ViewStyle => ({
  width: columnWidth?.[columns[index]],
  ...(index < columns.length - 1 ? { marginEnd: columnGap } : styles.last),
});

const isText = (content: unknown): content is string | number =>
  typeof content === 'string' || typeof content === 'number';

export interface HeaderOptions extends CellLayout {
  /**
   * The header of a column: a text in the usual style, or an element that is shown unchanged. By default the field's
   * name.
   */
  headerFormatters?: Record<string, ReactNode>;
  /**
   * Only gets headers that are texts, with numbers turned into strings. Elements from
   * `headerFormatters` bypass it.
   */
  defaultHeaderFormatter?: (text: string, index: number) => ReactNode;
  headerContainerStyle?: StyleProp<ViewStyle>;
  headerItemContainerStyle?: StyleProp<ViewStyle>;
}

const defaultHeader = (text: string, index: number) => <SimpleDataHeaderItem text={text} index={index} />;

export function SimpleDataTableHeader({
  columns,
  headerFormatters = {},
  defaultHeaderFormatter = defaultHeader,
  headerContainerStyle,
  headerItemContainerStyle,
  ...layout
}: HeaderOptions & { columns: string[] }) {
  return (
    <Box width="100%" flexDirection="row" backgroundColor="balanceBlueBox" style={headerContainerStyle}>
      {columns.map((column, index) => {
        // An empty string is kept and leaves the header blank; `null` and `undefined` fall back to
        // the field's name.
        const header = headerFormatters[column] ?? column;
        return (
          <Box key={column} style={[cellStyle(columns, index, layout), headerItemContainerStyle]}>
            {isText(header) ? defaultHeaderFormatter(String(header), index) : header}
          </Box>
        );
      })}
    </Box>
  );
}

/**
 * The first column has no suffix: `list_item_header`, then `list_item_header_1` and so on.
 */
export const SimpleDataHeaderItem = ({ text, index }: { text: string; index: number }) => (
  <Text variant="text12" color="darkGrayText" {...testID(`list_item_header${index ? `_${index}` : ''}`)}>
    {text}
  </Text>
);

export interface RowOptions<T extends TableItem> extends CellLayout {
  /**
   * The content of a column's cells: a text in the usual style, or anything else, shown unchanged. By default the
   * field's value.
   */
  dataFormatters?: { [column: string]: (item: T, column: string) => ReactNode };
  /**
   * Replaces the usual cell for the whole table. The `item` it gets already holds the formatted
   * text in `column`, if that column has a formatter of its own.
   */
  defaultDataFormatter?: (item: T, column: string, index: number, modalTestKey?: string) => ReactNode;
  rowContainerStyle?: StyleProp<ViewStyle>;
  rowItemContainerStyle?: StyleProp<ViewStyle>;
  /**
   * 0, the usual cell's default, means no limit.
   */
  textNoOfLines?: number;
  textVariant?: TextVariant;
  modalTestKey?: string;
}

interface SimpleDataTableRowProps<T extends TableItem> extends RowOptions<T> {
  item: T;
  idx: number;
  columns: string[];
  overallSector?: string;
}

/**
 * The memoized version compares props shallowly. A caller that creates `columns` or
 * `dataFormatters` anew on each render makes all rows render again.
 */
function Row<T extends TableItem>({
  item,
  idx,
  columns,
  overallSector,
  textNoOfLines,
  textVariant,
  modalTestKey,
  dataFormatters = {},
  defaultDataFormatter,
  rowContainerStyle,
  rowItemContainerStyle,
  ...layout
}: SimpleDataTableRowProps<T>) {
  const contentOf = (column: string, index: number) => {
    const formatted = dataFormatters[column]?.(item, column);
    // The `in` check tells a formatter that returned nothing from a column without one. The former
    // leaves the cell empty, and the latter goes on to show the field's value.
    if (column in dataFormatters && !isText(formatted)) return formatted;
    // A formatted text is put into a copy, so the caller's record stays unchanged and the next
    // stage reads the text from the usual field. For example, `{ amount: 5 }` with a formatter
    // that returns `'5.00'` becomes `{ amount: '5.00' }`.
    const row = formatted === undefined ? item : { ...item, [column]: formatted };
    return defaultDataFormatter ? (
      defaultDataFormatter(row, column, index, modalTestKey)
    ) : (
      <SimpleDataRawItem
        value={row[column as keyof T] as ReactNode}
        idx={idx}
        index={index}
        overallSector={overallSector}
        textNoOfLines={textNoOfLines}
        textVariant={textVariant}
        modalTestKey={modalTestKey}
      />
    );
  };
  return (
    <Box style={[styles.row, rowContainerStyle]}>
      {columns.map((column, index) => (
        <Box
          key={column}
          style={[cellStyle(columns, index, layout), rowItemContainerStyle]}
          {...testID(modalTestKey ? `${modalTestKey}_row_${idx}_${index}` : 'list_item_container')}
        >
          {contentOf(column, index)}
        </Box>
      ))}
    </Box>
  );
}

/** Memoized: a list re-renders its rows while it scrolls, and most of them haven't changed. */
export const SimpleDataTableRow = memo(Row) as typeof Row;

interface SimpleDataRawItemProps {
  value: ReactNode;
  /** The index of the row, and that of the column. */
  idx: number;
  index: number;
  overallSector?: string;
  textNoOfLines?: number;
  textVariant?: TextVariant;
  modalTestKey?: string;
}

const cellKey = testIds.dashboardFlow.analyticsTab.dashboard_flow_analytics_securities_exposure_list_item;

/**
 * With a `modalTestKey` of `m`, the cell in row 2 and column 1 has the identifier `m_column_2_1`,
 * inside a box named `m_row_2_1`. Without that key, the identifier is made of `cellKey`, the
 * sector or `_`, and the row's index, so the cells of a row share it.
 */
export const SimpleDataRawItem = ({
  value,
  idx,
  index,
  overallSector,
  textNoOfLines = 0,
  textVariant = 'text12',
  modalTestKey,
}: SimpleDataRawItemProps) => (
  <Text
    variant={textVariant}
    numberOfLines={textNoOfLines}
    {...testID(
      modalTestKey ? `${modalTestKey}_column_${idx}_${index}` : `${cellKey}${overallSector || '_'}${idx}`,
    )}
  >
    {value}
  </Text>
);

/**
 * `flexShrink` of 0 keeps so thin a line from being squeezed away. `props` are spread last, so a
 * caller can override any of the defaults.
 */
export const SimpleDataDefaultSeparator = (props: BoxProps) => (
  <Box
    width="100%"
    height={2 * StyleSheet.hairlineWidth}
    flexShrink={0}
    backgroundColor="lightGrayBorder"
    {...props}
  />
);

/**
 * `minHeight` rather than a fixed height lets a row grow when the text in one of its cells wraps.
 */
const styles = StyleSheet.create({
  row: { width: '100%', minHeight: 44, flexShrink: 0, flexDirection: 'row', alignItems: 'center' },
  last: { flexGrow: 1, alignItems: 'flex-end' },
});
