/** A page has no app store. The sandbox bank serves a stand-in. */
export const storePage = 'https://store.example/plenvia';
