import { describeModule } from './describeModule';

const moduleOf = (code: string, ...paths: string[]) => ({
  output: [{ type: 'js/module', data: { code } }],
  dependencies: new Map(
    paths.map((path) => [
      path,
      { absolutePath: path, data: { data: { asyncType: path === 'later' ? 'async' : null } } },
    ]),
  ),
});

test.each([
  [
    'a member',
    'function(g,r,i,a,m,e,d){e.x={...r(d[0]).one,y:(0,r(d[1]).two)()}}',
    ['a.one', 'b.two'],
  ],
  ['all of it', 'function(g,_r,i,a,m,e,d){var t=_r(d[0]);t.one(_r(d[1])(t).two)}', ['a.*', 'b.*']],
  ['not what comes later', 'function(g,r,i,a,m,e,d){r(d[0]).one(d[2],d.paths)}', ['a.one']],
  [
    'all, for all one knows',
    'function (global, _require, _d) {\n  _require(_d[0]).one;\n}',
    ['a.*', 'b.*'],
  ],
])('a module uses %s', (_, code, uses) => {
  const found = describeModule(moduleOf(`__d(${code});`, 'a', 'b', 'later'));

  expect(found.uses.map((use) => use.join('.'))).toEqual(uses);
  expect(found.opens).toEqual(['later']);
});

test('a module may use now what it also opens later', () => {
  const module = moduleOf('__d(function(g,r,i,a,m,e,d){r(d[0]).one,r(d[2])(d[1],d.paths)});', 'a');
  const again = { absolutePath: 'a', data: { data: { asyncType: 'async' } } };
  module.dependencies.set('a again', again);
  module.dependencies.set('open', {
    ...again,
    absolutePath: 'open',
    data: { data: { asyncType: null } },
  });

  expect(describeModule(module)).toMatchObject({
    uses: [
      ['a', 'one'],
      ['open', '*'],
    ],
    opens: ['a'],
  });
});

test('an index file passes on what others ask for by name', () => {
  const getter = (name: string, value: string) =>
    `Object.defineProperty(e,"${name}",{enumerable:!0,get:function(){return ${value}}})`;
  const code = [getter('Text', 'r(d[0]).Text'), getter('Button', 'r(d[1]).default')].join();
  const found = describeModule(
    moduleOf(`__d(function(g,r,i,a,m,e,d){${code},r(d[2]).start()});`, 'text', 'button', 'start'),
  );

  expect(found.passesOn).toEqual({ Text: ['text', 'Text'], Button: ['button', 'default'] });
  expect(found.uses).toEqual([['start', 'start']]);
});
