import { globSync, readFileSync } from 'node:fs';
import { basename, extname } from 'node:path';
import type { NativeModuleSpec } from '@react-native/codegen/lib/CodegenSchema';
import { FlowParser } from '@react-native/codegen/lib/parsers/flow/parser.js';
import { TypeScriptParser } from '@react-native/codegen/lib/parsers/typescript/parser.js';

export type OS = 'android' | 'ios';

/** The type of a parameter, as React Native's code generator describes it. */
interface ParamType {
  type: string;
  typeAnnotation?: ParamType;
}

export interface NativeFunction {
  isAsync: boolean;
  /** How many arguments it takes, at least and at most. */
  count?: [least: number, most: number];
  types?: ParamType[];
}

/** The functions of each native module, as the installed libraries and our own native code declare them. */
export type NativeApi = Record<string, Record<string, NativeFunction>>;

const otherSystem = { android: /IOS\.\w+$/, ios: /Android\.\w+$/ };
const LIBRARIES = ['react-native/src', 'react-native-*/src'].map(
  path => `node_modules/${path}/**/*Native*.{js,ts}`,
);

/** The modules of React Native and of the libraries that follow its conventions. */
export function readTurboModules(os: OS): NativeApi {
  const api: NativeApi = {};
  for (const file of globSync(LIBRARIES)) {
    const isSpec = !file.includes('react-native-web/') && /TurboModuleRegistry\s*\.?\s*get/.test(read(file));
    if (!isSpec || otherSystem[os].test(file)) continue;
    const { modules } = (file.endsWith('.ts') ? new TypeScriptParser() : new FlowParser()).parseFile(file);
    for (const module of Object.values(modules)) {
      if (module.type !== 'NativeModule') continue;
      api[module.moduleName] = functionsOf(module.spec);
    }
  }
  // React Native itself may leave out the title of the share sheet, which Android accepts.
  api.ShareModule.share.types?.pop();
  return api;
}

const functionsOf = ({ methods }: NativeModuleSpec) =>
  Object.fromEntries(
    methods.map(({ name, typeAnnotation }): [string, NativeFunction] => {
      const { params, returnTypeAnnotation } =
        typeAnnotation.type === 'NullableTypeAnnotation' ? typeAnnotation.typeAnnotation : typeAnnotation;
      const isAsync = returnTypeAnnotation.type === 'PromiseTypeAnnotation';
      const types = params.map(param => param.typeAnnotation as ParamType);
      return [name, { isAsync, count: [types.length, types.length], types }];
    }),
  );

const read = (file: string) => readFileSync(file, 'utf8');

/** Expo's modules declare their functions only in Kotlin and Swift. */
export function readExpoModules(os: OS): NativeApi {
  const api: NativeApi = {};
  for (const file of globSync(`node_modules/expo*/${os}/**/*.${os === 'android' ? 'kt' : 'swift'}`)) {
    const code = read(file);
    const [, text, constant] = /(?:\bName|@ExpoModule)\((?:"(\w+)"|(\w+))\)/.exec(code) ?? [];
    const name = text ?? new RegExp(`val ${constant} = "(\\w+)"`).exec(code)?.[1];
    if (!name) continue;
    api[name] ??= {};
    const add = (key: string, entry: NativeFunction) => {
      // A class in the module may have a function with the same name, but with other parameters.
      api[name][key] = key in api[name] ? { isAsync: entry.isAsync } : entry;
    };
    for (const [, isAsync, key, rest] of code.matchAll(/\b(Async)?Function(?:<.*?>)?\("(\w+)"(.*)/g)) {
      // Either a block, or the name of a function that is somewhere else.
      const block = /^\)(?: Coroutine)? \{(.*)/.exec(rest)?.[1];
      const params =
        block && /^ ?(?:@\w+ )?\(?(.*?)\)?(?: async)?(?: throws)?(?: ->.*| in\b.*)$/.exec(block)?.[1];
      add(key, { isAsync: Boolean(isAsync), count: block === undefined ? undefined : countOf(params ?? '') });
    }
    for (const [, words, key, params] of code.matchAll(
      /@JS.*\n(?:\s*@.*\n)*(.*?)\bfunc? (\w+)\(([^)]*)\)/g,
    )) {
      add(key, { isAsync: /Async$/.test(key) || words.includes('suspend'), count: countOf(params) });
    }
  }
  return api;
}

/** "url: String, options: Options?, promise: Promise" takes one or two arguments. */
function countOf(params: string): [number, number] {
  const all = params.replace(/<.*?>|\[.*?\]/g, '').split(',');
  const own = all.filter(param => param.trim() && !/: Promise$/.test(param));
  return [own.findLastIndex(param => !param.trim().endsWith('?')) + 1, own.length];
}

/** The modules in `native/`. */
export function readOwnModules(os: OS): NativeApi {
  const api: NativeApi = {};
  const files = globSync(`native/**/*.${os === 'android' ? 'java' : 'm'}`);
  const allCode = files.map(read).join('');
  for (const file of files) {
    const code = read(file);
    const name = basename(file, extname(file));
    // Android only knows the modules that a package creates, as in `OwnModules.java`.
    if (os === 'android' && !allCode.includes(`new ${name}(context)`)) continue;
    const pattern =
      os === 'android'
        ? /@ReactMethod.*\s+public \w+ (\w+)\(([^)]*)\)/g
        : /RCT_EXPORT_METHOD\((\w+)((?::\(.*?\)\s*\w+\s*\w*\s*)*)\)/g;
    const functions = [...code.matchAll(pattern)].map(([, key, params]): [string, NativeFunction] => {
      const all = params.match(os === 'android' ? /\w+ \w+/g : /:\(.*?\)/g) ?? [];
      const own = all.filter(param => !param.includes('Promise'));
      return [key, { isAsync: own.length < all.length, count: [own.length, own.length] }];
    });
    if (functions.length) api[name] = Object.fromEntries(functions);
  }
  return api;
}

/** What is wrong with the arguments of a call. The phone would throw an error, or convert them to something else. */
export function findWrongArguments({ count, types }: NativeFunction, args: unknown[]) {
  if (count && (args.length < count[0] || args.length > count[1]))
    return `${args.length} arguments instead of ${[...new Set(count)].join(' to ')}`;
  const index = types?.findIndex((type, position) => !fits(args[position], type)) ?? -1;
  return index < 0 ? undefined : `argument ${index + 1} is ${typeof args[index]}, not ${types![index].type}`;
}

function fits(value: unknown, { type, typeAnnotation }: ParamType): boolean {
  if (type === 'NullableTypeAnnotation') return value == null || fits(value, typeAnnotation!);
  if (/^String/.test(type)) return typeof value === 'string';
  if (/^(Number|Double|Float|Int32)/.test(type)) return typeof value === 'number';
  if (/^Boolean/.test(type)) return typeof value === 'boolean';
  if (/^Function/.test(type)) return typeof value === 'function';
  if (/^Array/.test(type)) return Array.isArray(value);
  return true;
}
