const { existsSync } = require('node:fs');
const { join } = require('node:path');

const isPicture = name => existsSync(join(__dirname, 'src/icons', `${name}.tsx`));

/** Pictures are taken from one index by name; what is bundled with a screen are its own, not the whole index. */
function onePictureEach({ types: t }) {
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
    // The React Compiler skips what it can't take in, and a skipped screen is drawn anew at each touch: the build names it.
    presets: [['babel-preset-expo', { 'react-compiler': { panicThreshold: 'all_errors' } }]],
    plugins: [onePictureEach],
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
