/** What a phone refuses, ending the app, and a test draws all the same. */
function check(node, isInText = false) {
  if (Array.isArray(node)) {
    for (const one of node) check(one, isInText);
  } else if (typeof node === 'string') {
    if (!isInText) throw new Error(`"${node}" stands in no Text.`);
  } else if (node) {
    const { StyleSheet } = require('react-native'); // other tests need not wait for it
    const { type, props, children } = node;
    const values = Object.entries({ ...props, ...StyleSheet.flatten(props.style) });
    const wrong = values.find(([, value]) => Number.isNaN(value) || /\bNaN\b/.test(String(value)));
    if (wrong) throw new Error(`${type} gets ${wrong.join(': ')}`);
    check(children, isInText || /Text|TSpan/.test(type));
  }
}

// The library takes down what was drawn in a hook of its own, which comes later.
afterEach(() => {
  if (!expect.getState().testPath.endsWith('.tsx')) return;
  const { screen } = require('@testing-library/react-native');
  if (!screen.isDetached) check(screen.toJSON());
});
