/*
 * Renders an array of records as a table, either with all rows at once or through a list that
 * renders them on demand. Both ways take their columns from the first record unless told
 * otherwise, and both use the same header and row components. The options left over after
 * destructuring are spread into header and rows alike, so a column width set once applies to both
 * and keeps them aligned.
 */
import { type ComponentType, type ElementType, Fragment, isValidElement, type ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { FlatList } from '#/platform/lists';
import { Box } from '../Box';
import testID from '../testID';
import {
  type HeaderOptions,
  type RowOptions,
  SimpleDataDefaultSeparator,
  SimpleDataTableHeader,
  SimpleDataTableRow,
  type TableItem,
} from './SimpleDataTableRow';

interface ListOptions {
  /** Replaces React Native's list, for example with a sheet's own. */
  listElement?: ElementType;
  /**
   * Spread onto the list first, so the props that the table sets itself, such as `data` and
   * `renderItem`, win over these.
   */
  virtualizedListProps?: object;
  onEndReached?: () => void;
  /**
   * A fraction of the list's visible length: with 0.2, `onEndReached` is called when the end is a
   * fifth of that length away.
   */
  onEndReachedThreshold?: number;
}

interface TableOptions<T extends TableItem> extends HeaderOptions, RowOptions<T>, ListOptions {
  data?: T[];
  /** The fields to show, in order. By default all fields of the first record. */
  columns?: string[];
}

interface SimpleDataTableProps<T extends TableItem> extends TableOptions<T> {
  /** Renders only the visible rows, and loads more at the end. */
  virtualized?: boolean;
  overallSector?: string;
  Separator?: ComponentType;
  /** Replaces the separator in a virtualized list. */
  customSeparator?: ReactElement;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * For `[{ id: 1, name: 'A' }]` this gives `['id', 'name']`, so `id` becomes a column too unless
 * `columns` is passed. Fields that only later records have get no column, and an empty array gives
 * none at all.
 */
const fieldsOf = ([first]: TableItem[]) => Object.keys(first ?? {});

/** A table of records with a header. */
export function SimpleDataTable<T extends TableItem>({
  virtualized = false,
  overallSector,
  Separator = SimpleDataDefaultSeparator,
  customSeparator,
  containerStyle,
  ...table
}: SimpleDataTableProps<T>) {
  // This branch comes before the defaults for `data` and `columns`, because the virtualized table
  // applies its own.
  if (virtualized) return <VirtualizedSimpleDataTable {...table} Separator={customSeparator ?? Separator} />;

  // `data` has to be destructured before `columns`, whose default reads it.
  const { data = [], columns = fieldsOf(data), ...options } = table;
  return (
    <Box width="100%" style={containerStyle}>
      <SimpleDataTableHeader columns={columns} {...options} />
      {data.map((item, idx) => (
        <Fragment key={item.id ?? idx}>
          {idx > 0 && <Separator />}
          <SimpleDataTableRow
            item={item}
            idx={idx}
            columns={columns}
            overallSector={overallSector}
            {...options}
          />
        </Fragment>
      ))}
    </Box>
  );
}

interface VirtualizedSimpleDataTableProps<T extends TableItem> extends TableOptions<T> {
  Separator?: ComponentType | ReactElement;
}

/**
 * The box fills its parent with `flex={1}`, so the parent needs a bounded height; otherwise the
 * list can't tell which rows are visible.
 */
export function VirtualizedSimpleDataTable<T extends TableItem>({
  data = [],
  columns = fieldsOf(data),
  Separator = SimpleDataDefaultSeparator,
  listElement: List = FlatList,
  virtualizedListProps,
  onEndReached,
  onEndReachedThreshold = 0.2,
  ...options
}: VirtualizedSimpleDataTableProps<T>) {
  // The list expects a component as separator, so a ready element is wrapped in a function. The
  // keys fall back to the index only for a missing `id`; an `id` of 0 is kept.
  return (
    <Box flex={1} width="100%">
      <List
        {...virtualizedListProps}
        style={{ width: '100%' }}
        data={data}
        keyExtractor={(item: T, idx: number) => String(item.id ?? idx)}
        ListHeaderComponent={<SimpleDataTableHeader columns={columns} {...options} />}
        ItemSeparatorComponent={isValidElement(Separator) ? () => Separator : Separator}
        renderItem={({ item, index }: { item: T; index: number }) => (
          <SimpleDataTableRow item={item} idx={index} columns={columns} {...options} />
        )}
        onEndReached={onEndReached}
        onEndReachedThreshold={onEndReachedThreshold}
        {...testID('virtulised_list')}
      />
    </Box>
  );
}
