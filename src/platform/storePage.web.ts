/** A page has no store: the sandbox bank stands in for one. */
export const storePage = 'https://store.example/plenvia';
