// biome-ignore lint/suspicious/noExplicitAny: Each view has properties of its own.
export type Props = Record<string, any>;

export interface ViewNode {
  tag: number;
  /** The native class, such as `RNSScreen`. */
  view: string;
  props: Props;
  children: ViewNode[];
  /** React's own reference to the view. */
  handle: unknown;
}

/** In points. */
export const SCREEN = { width: 392, height: 872 };

export const isText = ({ view }: ViewNode) => /Text$|Paragraph|TextView$/.test(view) && view !== 'RCTRawText';
export const isField = ({ view }: ViewNode) => /TextInput/.test(view);
export const isSheet = ({ view }: ViewNode) => /ModalHostView$/.test(view);
export const textOf = ({ view, props, children }: ViewNode): string =>
  view === 'RCTRawText' ? props.text : children.map(textOf).join('');
