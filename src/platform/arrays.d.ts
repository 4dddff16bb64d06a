/**
 * The ES2023 functions that the phones' engine has. It lacks others, such as `toSorted`, so `lib` in tsconfig.json
 * stops before ES2023.
 */
interface Newer<T> {
  findLast(isWanted: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(isWanted: (value: T, index: number) => unknown): number;
  toReversed(): T[];
  with(index: number, value: T): T[];
}
interface Array<T> extends Newer<T> {}
interface ReadonlyArray<T> extends Newer<T> {}
