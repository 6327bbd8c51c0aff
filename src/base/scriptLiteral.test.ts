import { scriptLiteral } from './scriptLiteral';

test('a text comes through a script as it was', () => {
  const text = `"'\\ </script><!-- \u2028\u2029 \n \${1}`;
  const literal = scriptLiteral({ text });
  expect(literal).not.toMatch(/<|\u2028|\u2029|\n/);
  // eslint-disable-next-line @typescript-eslint/no-implied-eval -- what a page does with it
  expect((new Function(`return ${literal}`) as () => unknown)()).toEqual({ text });
});
