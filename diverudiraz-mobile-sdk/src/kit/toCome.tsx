/** Stands in for a member of the kit that is still to be built: it draws what it holds. */
// biome-ignore lint/suspicious/noExplicitAny: Its screens may already be written.
export const toCome = () => (props: any) => props.children ?? null;
