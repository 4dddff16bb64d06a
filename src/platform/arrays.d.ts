/** What the phones' engine has of ES2023. It lacks `toSorted`, so `lib` in tsconfig.json stops before. */
interface Newer<T> {
  findLast(isWanted: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(isWanted: (value: T, index: number) => unknown): number;
  toReversed(): T[];
  with(index: number, value: T): T[];
}
interface Array<T> extends Newer<T> {}
interface ReadonlyArray<T> extends Newer<T> {}
