const { existsSync } = require('node:fs');
const { join } = require('node:path');

const isPicture = name => existsSync(join(__dirname, 'src/icons', `${name}.tsx`));

/**
 * Imports each icon from its own module instead of the index, so that a screen's bundle contains only its own icons.
 */
function importIconsDirectly({ types: t }) {
  return {
    visitor: {
      ImportDeclaration(path) {
        const { source, specifiers } = path.node;
        if (source.value !== '#/icons') return;
        const isNamed = specifier => t.isImportSpecifier(specifier) && isPicture(specifier.imported.name);
        const pictures = specifiers.filter(isNamed);
        if (!pictures.length) return;
        const others = specifiers.filter(specifier => !isNamed(specifier));
        path.replaceWithMultiple([
          ...pictures.map(picture =>
            t.importDeclaration([picture], t.stringLiteral(`#/icons/${picture.imported.name}`)),
          ),
          ...(others.length ? [t.importDeclaration(others, source)] : []),
        ]);
      },
    },
  };
}

module.exports = api => {
  api.cache(true);
  return {
    // By default, the React Compiler skips code that it can't compile, and a skipped screen re-renders at each touch.
    // This makes the build fail instead.
    presets: [['babel-preset-expo', { 'react-compiler': { panicThreshold: 'all_errors' } }]],
    plugins: [importIconsDirectly],
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
