import { scriptLiteral } from './scriptLiteral';

test('a script reads exactly the text that was written into it', () => {
  const text = `"'\\ </script><!-- \u2028\u2029 \n \${1}`;
  const literal = scriptLiteral({ text });
  expect(literal).not.toMatch(/<|\u2028|\u2029|\n/);
  expect((new Function(`return ${literal}`) as () => unknown)()).toEqual({ text });
});
