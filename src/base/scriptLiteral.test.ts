import { scriptLiteral } from './scriptLiteral';

test('a text comes through a script as it was', () => {
  const text = `"'\\ </script><!-- \u2028\u2029 \n \${1}`;
  const literal = scriptLiteral({ text });
  expect(literal).not.toMatch(/<|\u2028|\u2029|\n/);
  expect((new Function(`return ${literal}`) as () => unknown)()).toEqual({ text });
});
