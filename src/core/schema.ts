/**
 * Schemas of what the bank sends. Each is described once: the description is the type, and parses the reply too.
 *
 *   export const Folio = object({
 *     id: required(number),
 *     name: string,
 *     schemes: array(Scheme),
 *   });
 *   export type Folio = Infer<typeof Folio>;
 *
 *   useApiQuery({ path }, array(Folio));
 *   bodyOf(await Api.get(path), array(Folio));
 *
 * A field that is missing, null or nonsense is absent. Without one that is `required` there is no record: a list goes
 * on without it, a reply is a failure. Need what the screen would be wrong without, and no more.
 */
export type Parser<T> = (value: unknown, missing?: string[]) => T | undefined;

/** The type of what a parser gives. */
export type Infer<R> = R extends Parser<infer T> ? T : never;

type Needed<T> = Parser<T> & { isNeeded: true };

export type Fields = Record<string, Parser<unknown>>;

/** So that an editor shows the fields, not how they were worked out. */
type Plain<T> = T extends infer Each ? { [Name in keyof Each]: Each[Name] } : never;

export type ObjectOf<F extends Fields> = Plain<
  { [Name in keyof F as F[Name] extends Needed<unknown> ? Name : never]: Infer<F[Name]> } & {
    [Name in keyof F as F[Name] extends Needed<unknown> ? never : Name]?: Infer<F[Name]>;
  }
>;

/** An amount, a code or a number that identifies something, which may come as text. */
export const number: Parser<number> = value => {
  const found = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof found === 'number' && Number.isFinite(found) ? found : undefined;
};

/** A text. Numbers of folios and accounts may come without their quotes. */
export const string: Parser<string> = value => {
  if (typeof value === 'number') return String(value);
  return typeof value === 'string' ? value : undefined;
};

export type Id = number | string;

/** An id that goes back to the bank as it came: "0012" isn't 12, and "SM-12" is no number at all. */
export const identifier: Parser<Id> = value =>
  typeof value === 'number' || (typeof value === 'string' && value) ? value : undefined;

const FLAGS = new Map([
  ['true', true],
  ['1', true],
  ['false', false],
  ['0', false],
]);

export const boolean: Parser<boolean> = value => FLAGS.get(String(value));

/** What the app only passes on. */
export const unknown: Parser<unknown> = value => value ?? undefined;

/** For a field whose null says something of its own: that the bank doesn't know. */
export const nullable =
  <T>(read: Parser<T>): Parser<T | null> =>
  (value, missing) =>
    value === null ? null : read(value, missing);

/** What a field or a body is that contains nothing. */
export const isAbsent = (value: unknown) => value === undefined || value === null || value === '';

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isBlank = (found: unknown): boolean =>
  found === null || (isObject(found) && Object.values(found).every(isBlank));

const holdsNull = (value: unknown): boolean =>
  value === null || (isObject(value) && Object.values(value).some(holdsNull));

/** For a record whose nulls do say that there is nothing: a form that nobody has filled in. */
export const allowBlank = <T>(read: Parser<T>): Parser<T> =>
  Object.assign((value: unknown, missing?: string[]) => read(value, missing), { mayBeBlank: true });

/**
 * A record in which every value is null contains no information. It must not pass for the record of somebody who has
 * nothing.
 */
const telling =
  <T>(read: Parser<T>): Parser<T> =>
  (value, missing) => {
    const found = read(value, missing);
    const saysNothing = isObject(value) && holdsNull(value) && isBlank(found);
    return saysNothing && !('mayBeBlank' in read) ? undefined : found;
  };

/** Marks the field of a record that is none without it. */
export const required = <T>(read: Parser<T>): Needed<T> =>
  Object.assign(telling(read), { isNeeded: true as const });

export function object<F extends Fields>(fields: F): Parser<ObjectOf<F>> {
  const entries = Object.entries(fields);
  return (value, missing) => {
    if (!isObject(value)) return undefined;
    const found: Record<string, unknown> = {};
    for (const [name, read] of entries) {
      const field = read(value[name], missing);
      if (field !== undefined) found[name] = field;
      else if ('isNeeded' in read) {
        missing?.push(name);
        return undefined;
      }
    }
    return found as ObjectOf<F>;
  };
}

/** As `object`, with all else that was sent: for what goes back to the bank, or belongs to other screens. */
export function looseObject<F extends Fields>(fields: F): Parser<ObjectOf<F> & Record<string, unknown>> {
  const read = object(fields);
  return (value, missing) => {
    const found = read(value, missing);
    if (!found) return undefined;
    const others = Object.entries(value as object).filter(([name]) => !(name in fields));
    return { ...Object.fromEntries(others), ...found };
  };
}

/** Those entries that can be read. When none of them can, it is no list, and certainly not an empty one. */
export const array =
  <T>(read: Parser<T>): Parser<T[]> =>
  (value, missing) => {
    if (!Array.isArray(value)) return undefined;
    const found = value.map(entry => telling(read)(entry, missing)).filter(entry => entry !== undefined);
    return found.length > 0 || value.length === 0 ? found : undefined;
  };

/** A list in which every entry has its place: it counts only as a whole. */
export const strictArray =
  <T>(read: Parser<T>): Parser<T[]> =>
  (value, missing) => {
    const found = array(read)(value, missing);
    return found?.length === (value as unknown[])?.length ? found : undefined;
  };

/** Records by an id or a code. */
export const dictionary =
  <T>(read: Parser<T>): Parser<Record<string, T>> =>
  (value, missing) => {
    if (!isObject(value)) return undefined;
    const found = Object.entries(value).map(([key, entry]) => [key, read(entry, missing)] as const);
    return Object.fromEntries(found.filter(([, entry]) => entry !== undefined)) as Record<string, T>;
  };

/**
 * For what the bank may leave out when there is nothing: `withDefault([], array(Folio))`. Absent, null and an empty body then are
 * that value. Take it only where leaving it out has this meaning: for a field when others beside it prove the reply, for
 * a whole reply when an empty success says "none".
 */
export const withDefault = <T>(nothing: NoInfer<T>, read: Parser<T>): Parser<T> =>
  Object.assign((value: unknown, missing?: string[]) => (isAbsent(value) ? nothing : read(value, missing)), {
    readsAbsence: true,
  });

/** `withDefault` for a record: left out, it is read as an empty one. */
export const defaultToEmpty = <T>(read: Parser<T>): Parser<T> =>
  Object.assign((value: unknown, missing?: string[]) => read(isAbsent(value) ? {} : value, missing), {
    readsAbsence: true,
  });

/** What is nothing when it is empty. */
export const nonEmpty =
  <T extends object>(read: Parser<T>): Parser<T> =>
  (value, missing) => {
    const found = read(value, missing);
    return found && Object.keys(found).length > 0 ? found : undefined;
  };
