/**
 * A Babel plug-in. Of `import * as types from '…/actionTypes'` it makes an import of the names that are used:
 * only then can the bundler leave out the others.
 */
module.exports = ({ types: t }) => ({
  visitor: {
    Program(program) {
      for (const [name, { path, referencePaths }] of Object.entries(program.scope.bindings)) {
        if (!path.isImportNamespaceSpecifier() || !path.parent.source.value.endsWith('/actionTypes')) continue;
        const uses = referencePaths.map(({ parentPath }) => parentPath);
        if (!uses.length || !uses.every((use) => use.isMemberExpression({ computed: false }))) continue;

        const local = (key) => t.identifier(`${name}$${key}`);
        const keys = [...new Set(uses.map(({ node }) => node.property.name))];
        for (const use of uses) use.replaceWith(local(use.node.property.name));
        path.replaceWithMultiple(keys.map((key) => t.importSpecifier(local(key), t.identifier(key))));
        program.scope.crawl();
      }
    },
  },
});
